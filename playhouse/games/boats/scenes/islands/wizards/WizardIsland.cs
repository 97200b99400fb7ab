namespace Playhouse.Games.Boats;

/// <summary>The wizards' island below a tower that floats in the air.</summary>
internal static class WizardIsland
{
    private const float Ground = 0.87f;
    private const float ToyHeight = Ground + 1.45f;

    public static SceneObject Make() => PlayIsland.Make("island-wizard",
    [
        (MagicDrawer.Make(), (-2.9f, ToyHeight)),
        (WishingWell.Make(), (0, ToyHeight)),
        (StarPedestal.Make(), (2.4f, ToyHeight)),
    ]);
}
