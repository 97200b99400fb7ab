/*
 * Draws each visible particle as a sprite quad and works out the world box that holds them all.
 * Paint brings the size and color tables up to date, then goes through Particles from the oldest
 * on and multiplies the values of birth with those of the tables. WorldBounds follows the size
 * setting itself before it reads the same table, so neither has to be called before the other.
 */
namespace Stage;

// Shows its particles, the newest on top.
public partial class ParticleEmitter
{
    private readonly LifeTable _sizes = new(71.1f);
    private readonly ColorTable _colors = new();

    public override Bounds WorldBounds
    {
        get
        {
            if (Count == 0)
                return new Bounds(Transform.Position, Vector3.Zero);

            Vector3 min = Particles[0].Position, max = min;
            var largest = 0f;
            foreach (ref readonly var particle in Particles)
            {
                (min, max) = (Vector3.Min(min, particle.Position), Vector3.Max(max, particle.Position));
                largest = MathF.Max(largest, MathF.Abs(particle.Size));
            }
            _sizes.Follow(SizeOverLife);
            var places = Bounds.Between(min, max);
            // Greatest is the largest factor of a whole life, so the margin is wide enough at any
            // age; the 2 covers both sides. In the emitter's own space the unit stays 1, because
            // the matrix below scales the box.
            places.Size += Vector3.One * (2 * largest * _sizes.Greatest * Reach * (InWorld ? WorldSize : 1));
            return InWorld ? places : Transform.World.BoundsOf(Rect.Between((places.Min.X, places.Min.Y), (places.Max.X, places.Max.Y)));
        }
    }

    /// <summary>How long one of its units is in the world.</summary>
    private float WorldSize => Transform.World.YAxis.Length;

    /// <summary>From a particle's place to the farthest corner of what it can show.</summary>
    private float Reach
    {
        get
        {
            var reach = 0f;
            for (var i = 0; i < Sprites.Count; i++)
            {
                var shape = Sprites[i].Shape;
                reach = MathF.Max(reach, Vector2.Max(shape.Max, -shape.Min).Length);
            }
            return reach;
        }
    }

    protected internal override void Paint(Painter painter)
    {
        var tint = Color;
        tint.A *= Group?.TotalAlpha ?? 1;
        if (Count == 0 || Sprites.Count == 0 || tint.A <= 0)
            return;

        _sizes.Follow(SizeOverLife);
        _colors.Follow(ColorOverLife);
        var world = Transform.World;
        // Only the object's scale, read from its Y axis, reaches particles in the world; their
        // axes ignore its rotation.
        var axes = InWorld ? Matrix.From(Vector3.Zero, Quaternion.Identity, Vector3.One * WorldSize) : world;
        foreach (ref readonly var particle in Particles)
        {
            var share = particle.Share;
            var color = particle.Color * _colors.At(share) * tint;
            var size = particle.Size * _sizes.At(share, particle.Lot);
            if (color.A <= 0 || size == 0)
                continue;
            // With 4 sprites a lot of 1 gives 3.9996, so 3; without the factor it would be 4, past
            // the end.
            var sprite = Sprites[(int)(particle.Lot * 0.9999f * Sprites.Count)];
            var space = Turned(axes, particle.Angle, size);
            space.Origin = InWorld ? particle.Position : world.Point(particle.Position);
            painter.Quad(Material, sprite.Texture, space, sprite.Shape, sprite.Source,
                new Color(color.R * color.A, color.G * color.A, color.B * color.A, IsAdditive ? 0 : color.A));
        }
    }

    private static Matrix Turned(in Matrix axes, float angle, float size)
    {
        var (sin, cos) = MathF.SinCos(angle * Calc.ToRadians);
        (sin, cos) = (sin * size, cos * size);
        return new Matrix(axes.XAxis * cos + axes.YAxis * sin, axes.YAxis * cos - axes.XAxis * sin, axes.ZAxis * size, default);
    }
}
