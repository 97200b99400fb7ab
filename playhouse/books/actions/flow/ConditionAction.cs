namespace Playhouse.Books;

/// <summary>Compares a counter, or how its node stands, with a value of the book.</summary>
public sealed class ConditionAction : BaseAction
{
    private const float SmallestRadius = 0.1f;

    internal int intValue;
    internal float floatValue;

    /// <summary>The counter to compare; -1 to compare a property of the node.</summary>
    internal int counterId = -1;

    /// <summary>How far a vector may be off, all axes together.</summary>
    internal float radius = SmallestRadius;

    /// <summary>What of the node is compared.</summary>
    internal string? property;

    internal Vector3 vectorValue;

    /// <summary>The id of the element to which "distance" is measured.</summary>
    internal int object2id = -1;

    protected override void ReadSettings(Table data)
    {
        intValue = data.GetInt("int_value", 0);
        floatValue = data.GetFloat("float_value", 0);
        counterId = data.GetInt("counter", -1);
        radius = MathF.Max(data.GetFloat("radius", 0), SmallestRadius);
        property = data["property"] as string;
        vectorValue = data.Get("vector_value", Vector3.Zero);
        object2id = data.GetInt("object2", -1);
        if (property == "rotation")
            vectorValue *= Calc.ToDegrees;
        else if (property == "position")
            vectorValue.Z = -vectorValue.Z;
        else if (property == "scale")
            vectorValue.Z = 0;
    }

    public override void Start()
    {
        base.Start();
        if (counterId >= 0)
        {
            if (project.Find<CounterAction>(counterId) is { } counter)
                Compare(counter.Value, intValue);
        }
        else if (targetNode.Alive() is { } node)
        {
            Compare(node);
        }
    }

    private void Compare(Node node)
    {
        var (place, world) = (node.Transform.LocalPosition, node.Transform.Position);
        switch (property)
        {
            case "localPositionX": Compare(place.X, floatValue); break;
            case "localPositionY": Compare(place.Y, floatValue); break;
            case "localPositionZ": Compare(place.Z, floatValue); break;
            case "worldPositionX": Compare(world.X, floatValue); break;
            case "worldPositionY": Compare(world.Y, floatValue); break;
            case "worldPositionZ": Compare(world.Z, floatValue); break;
            case "distance" when project.Find<BaseBehaviour>(object2id).Alive() is { } other:
                Compare((other.Transform.Position - world).Length, floatValue);
                break;
            case "distance": break;
            case "position": Compare(place); break;
            case "rotation": Compare((-node.localRotation.X, -node.localRotation.Y, node.localRotation.Z)); break;
            case "scale": Compare(node.Transform.Scale.WithZ(0)); break;
            case "visible": Tell(isEqual: node.meshComponent?.VisibleInHierarchy == true); break;
            case "currentFrame" when node.frameAnimationComponent is { } frames: Compare(frames.CurrentFrame + 1, intValue); break;
            case "currentFrame": break;
            default: Log.Error($"Unknown condition property: {property}"); break;
        }
    }

    private void Compare<T>(T value, T wanted) where T : IComparable<T>
    {
        var order = value.CompareTo(wanted);
        Tell(isEqual: order == 0);
        if (order != 0)
            InvokeRelations(order < 0 ? "Less" : "Greater");
    }

    private void Compare(Vector3 value)
    {
        var way = value - vectorValue;
        Tell(isEqual: MathF.Abs(way.X) + MathF.Abs(way.Y) + MathF.Abs(way.Z) <= radius);
    }

    private void Tell(bool isEqual) => InvokeRelations(isEqual ? "Equal" : "Not_Equal");
}
