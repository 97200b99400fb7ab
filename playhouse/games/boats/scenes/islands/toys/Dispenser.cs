using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Something in which one thing after the other grows.</summary>
internal static class Dispenser
{
    /// <param name="grows">What the drawing does meanwhile.</param>
    /// <param name="place">Where a thing is when it is ready.</param>
    /// <param name="growing">A sound.</param>
    /// <param name="answer">A sound for a finger.</param>
    public static SceneObject Make(
        string drawing, Clip waits, Clip grows, Vector2 place, string growing, string answer, Template[] things)
    {
        var picture = IslandProp.Make(drawing, "front");
        var moves = picture.Add(new Animator(AnimatorMachine.Reactions(new(waits.Name, waits), new MachineState(grows.Name, grows))));
        var generator = new GenerationObjects
        {
            objectsDrag = things,
            pullingParent = picture.Add("Growing", at: place).Transform,
            _order = IslandProp.Inside,
        };
        generator._onGenerate.Add(() => moves.Set(grows.Name));
        generator._onGenerate.Add(IslandProp.Sound(growing));
        return new SceneObject($"Toy {drawing}", picture, generator, new TouchReaction { _sound = Content.Sound(answer) });
    }
}
