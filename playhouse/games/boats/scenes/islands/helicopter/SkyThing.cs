using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Something that floats in the sky over the airfield, and answers helicopter and finger alike.</summary>
/// <param name="Sound">Of the answer.</param>
/// <param name="Size">Of what the helicopter touches.</param>
internal sealed record SkyThing(string Drawing, string Sound, Vector2 Size)
{
    /// <summary>Behind the helicopter.</summary>
    private const int Order = SeaOrders.BeforeBoats - 1;

    private const string Eyes = "eyes";
    private const string Answering = "Answers";

    /// <summary>Plays all the time.</summary>
    public required Clip Life { get; init; }

    public required Clip Answer { get; init; }

    /// <summary>Of its picture.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>Over all but its eyes.</summary>
    public Color Tint { get; init; } = Color.White;

    public T Make<T>(T part) where T : SkyFloat
    {
        var picture = Content.Figure(Drawing);
        picture.Add(new SortingGroup { Order = Order });
        foreach (var sprite in picture.GetAllBelow<SpriteRenderer>(Search.All))
            if (!sprite.SceneObject.Name.StartsWith(Eyes, StringComparison.Ordinal))
                sprite.Color = Tint;
        var moves = picture.Add(new Animator(AnimatorMachine.Reactions(new("Floats", Life), new MachineState(Answering, Answer))));
        var thing = new SceneObject(Drawing,
            new Body { Mass = 0.12f, GravityFactor = 0, Drag = 1.5f, Frozen = BodyAxes.Rotation },
            new BoxCollider { Size = Scale * Size, Friction = 0.1f },
            new TargetJoint { Frequency = 0.35f, Damping = 0.7f },
            new Tickles { _sound = Content.Sound(Sound), _answer = () => moves.PlayFrom(Answering, 0, blend: 0.06f) },
            part, new YieldsCorner());
        var frame = new SceneObject("Frame", picture);
        frame.Transform.Scale = new Vector3(Scale, Scale, 1);
        thing.Add(frame);
        return part;
    }
}
