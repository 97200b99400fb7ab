namespace Playhouse.Gameplay;

/// <summary>Sits on a button beside the one in the corner, which makes that wider for <see cref="CornerTouchFilter"/>.</summary>
internal sealed class SecondCornerButton : SoleComponent<SecondCornerButton>
{
    protected override void OnEnable() => Publish();
}
