using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Seam. Leaves the game.</summary>
public sealed class BackToMenu : SoleComponent<BackToMenu>
{
    protected override void OnWake() => Publish();

    public void ToMenu() { }
}
