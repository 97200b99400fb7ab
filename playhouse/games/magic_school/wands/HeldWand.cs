namespace Playhouse.Games.MagicSchool;

/// <summary>The picture of the wand that the child picked, at the end of its line.</summary>
internal sealed class HeldWand : Component
{
    internal SpriteRenderer _picture = null!;

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<SetupMagicWandFinalAnimationSignal>(), Take);

    private void Take(MagicWandType type) =>
        _picture.Sprite = Content.Art($"{MagicSchoolGame.Pack}/{FileNames.Of(GameType.MagicWand, type)}");
}
