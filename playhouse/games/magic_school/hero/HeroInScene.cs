using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Shows the raccoon only in the rooms where it belongs, at its place there.</summary>
public sealed class HeroInScene : SoleComponent<HeroInScene>
{
    protected override void OnWake() => Publish();
}
