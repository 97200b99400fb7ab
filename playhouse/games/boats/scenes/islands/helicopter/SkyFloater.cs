using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Something that floats in the sky over the airfield, and answers helicopter and finger alike.</summary>
/// <param name="Sound">Heard with its answer.</param>
/// <param name="Size">The size of its collider, before its scale.</param>
internal sealed record SkyFloater(string Drawing, string Sound, Vector2 Size)
{
    /// <summary>It lies behind the helicopter.</summary>
    private const int Order = SeaSortingOrders.BeforeBoats - 1;

    /// <summary>The part of each drawing that blinks, and keeps its colors.</summary>
    public const string Eyes = "eyes";
    private const string Answering = "Answers";

    /// <summary>Loops while nothing touches it.</summary>
    public required Clip Life { get; init; }

    public required Clip Answer { get; init; }

    /// <summary>The size of picture and collider.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>Colors all of the picture but the eyes.</summary>
    public Color Tint { get; init; } = Color.White;

    public T Make<T>(T part) where T : FloatingSkyObject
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
            new TouchReaction { _sound = Content.Sound(Sound), _reaction = () => moves.PlayFrom(Answering, 0, blend: 0.06f) },
            part, new CornerTouchFilter());
        var frame = new SceneObject("Frame", picture);
        frame.Transform.Scale = new Vector3(Scale, Scale, 1);
        thing.Add(frame);
        return part;
    }
}
