using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Somebody in the sky who moves all the time, and greets finger and plane alike.</summary>
/// <param name="Sound">Of the greeting.</param>
internal sealed record Flyer(string Drawing, string Sound, float Scale = 1)
{
    /// <summary>A trigger of the figure's animator, as is the name of each of its <see cref="Ways"/>.</summary>
    public const string Greeting = "greets";

    private const string Flying = "flies";
    private const string Still = "still";

    private AnimatorMachine? _machine;

    /// <summary>Plays all the time.</summary>
    public required Clip Flight { get; init; }

    /// <summary>It moves parts of the drawing, and all of it by <see cref="Clip.Middle"/>, whatever else goes on.</summary>
    public required Clip Greets { get; init; }

    /// <summary>What it does instead of its flight, each until the next one.</summary>
    public MachineState[] Ways { get; init; } = [];

    private AnimatorMachine Machine => _machine ??= new()
    {
        Parameters = [Parameter.Trigger(Greeting), .. Ways.Select(static way => Parameter.Trigger(way.Name))],
        States = [new(Flying, Flight), .. Ways],
        FromAny = [.. Ways.Select(static way => new Transition(way.Name, way.Name) { Blend = 0.25f })],
        Above =
        [
            new(Greeting, new(Still, new Clip(Still, 1)), new(Greeting, Greets) { Transitions = [new(Still)] })
            {
                FromAny = [new(Greeting, Greeting)],
            },
        ],
    };

    public SceneObject MakeFigure()
    {
        var figure = Content.Figure(Drawing, Scale);
        figure.Add(new SortingGroup());
        figure.Add(new Animator(Machine));
        figure.Add(new CornerTouchFilter());
        return figure.WithTouchReaction(Greeting, Sound);
    }
}
