namespace Playhouse.Games.Cooking;

/// <summary>Runs out of the spout, down to the bottom of the glass.</summary>
internal sealed class JuiceStream : Component
{
    internal SpriteRenderer _picture = null!;
    internal float _length;

    /// <summary>Seconds in which the front of the stream falls, and later its end.</summary>
    private const float FallTime = 0.15f;
    private const float Width = 0.26f;

    private float _top;

    /// <param name="back">The back of the glass, which is drawn behind the juice.</param>
    /// <param name="from">Height of the spout above the foot of the glass.</param>
    /// <param name="shape">A plain shape whose origin is on its lower edge.</param>
    public static JuiceStream AddTo(SceneObject back, float from, float to, Sprite shape)
    {
        var length = from - to;
        var stream = back.Add("Stream", at: (0, from));
        stream.Active = false;
        var picture = stream.Add("Juice", at: (0, -length), new SpriteRenderer { Sprite = shape });
        picture.Transform.Scale = new Vector3(Width / shape.Shape.Width, length / shape.Shape.Height, 1);
        return stream.Add(new JuiceStream { _picture = picture.Get<SpriteRenderer>()!, _length = length });
    }

    protected override void OnWake() => _top = Transform.LocalPosition.Y;

    public void Flow(Material? juice, float seconds)
    {
        SceneObject.Active = true;
        _picture.Material = juice;
        Transform.Scale = new Vector3(1, 0, 1);
        new Sequence().BoundTo(this)
            .Append(Transform.ScaleYTo(1, FallTime))
            .Interval(seconds - 2 * FallTime)
            .Append(Transform.ScaleYTo(0, FallTime))
            .Join(Transform.MoveLocalYTo(_top - _length, FallTime))
            .Call(() => SceneObject.Active = false);
    }
}
