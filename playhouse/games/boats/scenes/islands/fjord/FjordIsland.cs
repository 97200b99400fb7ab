namespace Playhouse.Games.Boats;

/// <summary>The bears' island between snowy mountains.</summary>
internal static class FjordIsland
{
    private const float Ground = 0.75f;

    public static SceneObject Make() => PlayIsland.Make("island-norway",
    [
        (Igloo.Make(), (-0.6f, Ground + 1)),
        (Snowman.Make(), (1.8f, Ground + 1.98f)),
        (Puffin.MakeFlock(), (-11, 5)),
    ]);
}
