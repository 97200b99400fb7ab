using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Something that floats in the sky over the airfield, and answers helicopter and finger alike.</summary>
/// <param name="Sound">Of the answer.</param>
/// <param name="Size">Of what the helicopter touches.</param>
internal sealed record SkyThing(string Drawing, string Sound, Vector2 Size)
{
    /// <summary>Behind the helicopter.</summary>
    private const int Order = SeaOrders.BeforeBoats - 1;

    private const string Answering = "Answers";

    /// <summary>Plays all the time.</summary>
    public required Clip Life { get; init; }

    public required Clip Answer { get; init; }

    public T Make<T>(T part) where T : SkyFloat
    {
        var picture = Content.Figure(Drawing);
        picture.Add(new SortingGroup { Order = Order });
        var moves = picture.Add(new Animator(AnimatorMachine.Reactions(new("Floats", Life), new MachineState(Answering, Answer))));
        var thing = new SceneObject(Drawing,
            new Body { Mass = 0.12f, GravityFactor = 0, Drag = 1.5f, Frozen = BodyAxes.Rotation },
            new BoxCollider { Size = Size, Friction = 0.1f },
            new TargetJoint { Frequency = 0.35f, Damping = 0.7f },
            new Tickles { _sound = Content.Sound(Sound), _answer = () => moves.PlayFrom(Answering, 0, blend: 0.06f) },
            part, new YieldsCorner());
        thing.Add(picture);
        return part;
    }
}
