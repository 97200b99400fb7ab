/*
 * Shows juice running from the spout into the glass for a given time. AddTo builds an inactive
 * pivot at the spout with the picture hanging below it, and Flow stretches, holds and collapses
 * that pivot before switching it off again.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Runs out of the spout, down to the bottom of the glass.</summary>
internal sealed class JuiceStream : Component
{
    internal SpriteRenderer _picture = null!;
    internal float _length;

    /// <summary>Seconds for its front, and for its end.</summary>
    private const float FallTime = 0.15f;
    private const float Width = 0.26f;

    private Vector3 _spout;

    /// <param name="shape">Something plain that stands on its lower edge.</param>
    public static JuiceStream AddTo(SceneObject room, Vector2 spout, float length, Sprite shape)
    {
        // The pivot sits at the upper end, so scaling its y from 0 to 1 makes the juice grow
        // downwards.
        var stream = room.Add("Stream", at: spout);
        stream.Active = false;
        var picture = stream.Add("Juice", at: (0, -length), new SpriteRenderer { Sprite = shape, Order = JuiceOrders.Stream });
        // Fits any sprite to the wanted size: a shape 0.52 wide gets an x scale of 0.5, and one 4
        // high gets 0.5 for a length of 2.
        picture.Transform.Scale = new Vector3(Width / shape.Shape.Width, length / shape.Shape.Height, 1);
        return stream.Add(new JuiceStream { _picture = picture.Get<SpriteRenderer>()!, _length = length });
    }

    protected override void OnWake() => _spout = Transform.Position;

    public void Flow(Material? juice, float seconds)
    {
        _picture.Material = juice;
        // Position and scale are set anew for each run, because the last one ended at the bottom
        // without height.
        SceneObject.Active = true;
        (Transform.Position, Transform.Scale) = (_spout, (1, 0, 1));
        // The parts add up to the given seconds: for 1 second, 0.15 + 0.7 + 0.15. Less than 0.3
        // would make the interval negative. At the end the pivot sinks while it shrinks, so the
        // upper edge falls and the lower edge stays: halfway, it is half a length down at half
        // height.
        new Sequence().BoundTo(this)
            .Append(Transform.ScaleYTo(1, FallTime))
            .Interval(seconds - 2 * FallTime)
            .Append(Transform.ScaleYTo(0, FallTime))
            .Join(Transform.MoveYTo(_spout.Y - _length, FallTime))
            .Call(() => SceneObject.Active = false);
    }
}
