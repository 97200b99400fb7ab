/*
 * Holds what particles look like and paints them, as a mesh when one is set and otherwise as
 * sprite quads. Paint brings both tables up to date, computes the shared axes once, then turns,
 * scales and tints each particle and hands it to the private overload, which picks mesh or sprite.
 * WorldBounds makes the same choice through Reach, so a change to what is drawn has to be made in
 * both places.
 */
namespace Stage;

/// <summary>
/// Makes and draws many small pictures that live for a moment: sparkles, bubbles, smoke, snow. Sizes and speeds grow with its
/// object.
/// </summary>
[HookOrder(int.MaxValue)]
public sealed partial class ParticleEmitter : Renderer
{
    /// <summary>
    /// A particle's seed times the salt, without its whole part, is its place in the range: 0.5
    /// gives 35.55, so 0.55.
    /// </summary>
    private readonly LifeTable _sizes = new(71.1f);
    private readonly ColorTable _colors = new();

    /// <summary>Each particle shows one of them.</summary>
    public IReadOnlyList<Sprite> Sprites { get; set; } = [];

    /// <summary>Its pictures turn to whoever looks. Otherwise they are flat like those of its object.</summary>
    public bool FacesCamera { get; set; }

    /// <summary>Shown instead of pictures, with the texture of the material.</summary>
    public Mesh? Mesh { get; set; }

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
            var bounds = Bounds.Between(min, max);
            bounds.Size += Vector3.One * (2 * largest * _sizes.Greatest * Reach * UnitSize);
            return InWorld ? bounds : Transform.World.Box(bounds);
        }
    }

    /// <summary>From a particle's place to the farthest corner of what it can show.</summary>
    private float Reach
    {
        get
        {
            if (Mesh != null)
                return Vector3.Max(Mesh.Bounds.Max, -Mesh.Bounds.Min).Length;
            var reach = 0f;
            for (var i = 0; i < Sprites.Count; i++)
            {
                var shape = Sprites[i].Shape;
                // The length serves as a radius, so it holds at any angle: a shape from (-3, -1)
                // to (1, 4) gives (3, 4), so 5.
                reach = MathF.Max(reach, Vector2.Max(shape.Max, -shape.Min).Length);
            }
            return reach;
        }
    }

    /// <summary>The newest lie on top.</summary>
    protected internal override void Paint(Painter painter)
    {
        var tint = Color;
        tint.A *= Group?.TotalAlpha ?? 1;
        if (tint.A <= 0 || (Mesh == null && Sprites.Count == 0))
            return;

        _sizes.Follow(SizeOverLife);
        _colors.Follow(ColorOverLife);
        var world = Transform.World;
        // UnitSize is 1 for particles in the emitter's own space, so the scale comes from the Y
        // axis there, or pictures that face the camera would lose it.
        var unit = InWorld ? UnitSize : world.YAxis.Length;
        var axes = FacesCamera || InWorld
            ? Matrix.From(Vector3.Zero, FacesCamera ? painter.Facing : Quaternion.Identity, Vector3.One * unit)
            : world;
        foreach (ref readonly var particle in Particles)
        {
            var share = particle.Share;
            var color = particle.Color * _colors.At(share) * tint;
            var size = particle.Size * _sizes.At(share, particle.Seed);
            if (color.A <= 0 || size == 0)
                continue;
            var space = Turned(axes, particle.Angle, size);
            space.Origin = InWorld ? particle.Position : world.Point(particle.Position);
            // Colors are multiplied by alpha beforehand: (1, 0.5, 0, 0.5) becomes (0.5, 0.25, 0,
            // 0.5). Additive ones get alpha 0, so the skip above has to test alpha before this.
            var light = new Color(color.R * color.A, color.G * color.A, color.B * color.A, IsAdditive ? 0 : color.A);
            Paint(painter, particle, space, light);
        }
    }

    private void Paint(Painter painter, in Particle particle, in Matrix space, Color32 tint)
    {
        if (Mesh != null)
        {
            painter.Mesh(Mesh, [], Material, null, space, tint);
            return;
        }
        var sprite = Sprites[(int)(particle.Seed * 0.9999f * Sprites.Count)];
        painter.Quad(Material, sprite.Texture, space, sprite.Shape, sprite.Source, tint);
    }

    private static Matrix Turned(in Matrix axes, float angle, float size)
    {
        var (sin, cos) = MathF.SinCos(angle * Calc.ToRadians);
        (sin, cos) = (sin * size, cos * size);
        // At 90 degrees and size 2, X becomes twice the old Y, and Y twice the old X reversed. The
        // origin stays zero until the caller sets it.
        return new Matrix(axes.XAxis * cos + axes.YAxis * sin, axes.YAxis * cos - axes.XAxis * sin, axes.ZAxis * size, default);
    }
}
