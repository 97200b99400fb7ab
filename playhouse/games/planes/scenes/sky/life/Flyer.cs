using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Somebody in the sky who moves all the time, and greets finger and plane alike.</summary>
/// <param name="Sound">Of the greeting.</param>
internal sealed record Flyer(string Drawing, string Sound, float Scale = 1)
{
    private const string Flying = "flies";
    private const string Greeting = "greets";

    private AnimatorMachine? _machine;

    /// <summary>Plays all the time.</summary>
    public required Clip Flight { get; init; }

    /// <summary>It moves parts of the drawing, and all of it by <see cref="Clip.Middle"/>.</summary>
    public required Clip Greets { get; init; }

    private AnimatorMachine Machine => _machine ??= new()
    {
        States = [new(Flying, Flight), new(Greeting, Greets) { Transitions = [new(Flying)] }],
    };

    public SceneObject MakeFigure()
    {
        var figure = Content.Figure(Drawing, Scale);
        figure.Add(new SortingGroup());
        figure.Add(new Animator(Machine));
        figure.Add(new YieldsCorner());
        return figure.Ticklish(Greeting, Sound);
    }
}
