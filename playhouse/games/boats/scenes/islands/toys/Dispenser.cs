namespace Playhouse.Games.Boats;

/// <summary>Something in which one thing after the other grows.</summary>
internal static class Dispenser
{
    private const float ReadySize = 0.85f;

    /// <param name="grows">What the drawing does meanwhile.</param>
    /// <param name="place">Of a thing that is ready.</param>
    public static SceneObject Make(string drawing, Clip waits, Clip grows, Vector2 place, string sound, Template[] things)
    {
        var moves = new Animator(AnimatorMachine.Reactions(new(waits.Name, waits), new MachineState(grows.Name, grows)));
        var toy = IslandToy.Make(drawing, moves);
        var generator = new GenerationObjects
        {
            objectsDrag = things,
            curve = Curve.Through((0, 0), (0.7f, 1.15f), (1, 1)),
            pullingParent = toy.Add("Growing", at: place).Transform,
            scaleOffset = ReadySize,
            _order = IslandToy.Inside,
        };
        generator._onGenerate.Add(() => moves.Set(grows.Name));
        generator._onGenerate.Add(IslandToy.Sound(sound));
        toy.Add(generator);
        return toy;
    }
}
