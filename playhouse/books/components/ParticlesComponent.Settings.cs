namespace Playhouse.Books;

// Reads how particles fly from their record.
public sealed partial class ParticlesComponent
{
    private const string DefaultPicture = "default_particle";
    private const float DefaultSize = 2.56f;

    /// <summary>Alpha keys for particles that fade out before they have faded in.</summary>
    private const int CrossingKeys = 8;

    private const float ShortestStep = 1f / 60;

    /// <summary>More than any page needs. Only damaged records ask for more.</summary>
    private const int MaxParticles = 3000;

    /// <summary>Seconds, which a prewarming lives through at once.</summary>
    private const float LongestLife = 600;

    /// <summary>As good as a point, but particles from it also fly into the depth.</summary>
    private static readonly Vector3 _point = new(0, 0, 0.0001f);

    /// <summary>The most that chance adds to a speed in a second.</summary>
    internal Vector3 drift;

    internal float minLifeTime;
    internal float maxLifeTime;

    /// <summary>Degrees, at the birth of a particle.</summary>
    internal float minRotation;

    internal float maxRotation;

    /// <summary>Its particles are spread out already when they are first seen.</summary>
    internal bool prewarm;

    /// <summary>It flies in bursts, with pauses.</summary>
    internal bool shots;

    internal int shotsCount;
    internal int shotsParticles;

    /// <summary>Seconds from one burst to the next.</summary>
    internal float shotsStep;

    /// <summary>How fast particles leave a point, or the middle of a zone.</summary>
    internal float impulse;

    private Table _settings = [];
    private Vector3 _velocity;
    private Vector3 _force;
    private Quaternion _rotation;

    public override void Initialize(Table data)
    {
        base.Initialize(data);
        if (_settings.Count == 0)
            ReadSettings(data);
    }

    public override void Initialize(MeshComponent source)
    {
        base.Initialize(source);
        if (source is ParticlesComponent particles)
            ReadSettings(particles._settings);
    }

    private protected override void CreateRenderer()
    {
        if (Looks is not [{ Shared: [var material, ..] } look])
            return;
        Show(look);
        // Below its own object, which it may outlive.
        particleSystem = SceneObject.Add("Particles").Add(new ParticleEmitter
        {
            Mesh = look.Mesh.PartCount == 1 ? look.Mesh : FirstPartOf(look.Mesh),
            Material = material,
            Order = RendererSortingOrder,
            GrowsWithObject = false,
            PlayOnEnable = false,
            // Flat on the book, they would be seen from their edge.
            FacesCamera = node?.scene is { type: Scene.Type.Scene3D } or { IsSpread: true, player.flipBook: not null },
            Duration = float.PositiveInfinity,
        });
    }

    private protected override string GetShaderName(Table data)
    {
        var isSoft = node!.scene.type == Scene.Type.Scene3D && !node.project.IsAugmentedReality
            && node.player.qualityManager.softParticlesEnabled;
        var additive = data.Get("blending", "") == "additive" ? "Additive" : "";
        return data.Get("shader", isSoft ? "SoftParticles" : "Particles") + PopupEnding + additive;
    }

    /// <summary>Without a picture of its own it shows soft dots.</summary>
    private protected override MeshLook[] CreateMesh(Table data)
    {
        if (data.Count == 0 || data.ContainsKey("materials"))
            return base.CreateMesh(data);
        var shader = GetShaderName(data);
        var material = new Material(BookShaders.Find(shader) ?? throw NoShader(shader));
        material.SetSprite("_MainTex", Content.Art(DefaultPicture));
        return [new MeshLook(BookMesh.Rectangle(Vector2.Zero, (DefaultSize, DefaultSize)), [material])];
    }

    private void ReadSettings(Table data)
    {
        _settings = data;
        if (particleSystem is not { } system)
            return;
        drift = data.Get("drift", Vector3.Zero) * 0.5f;
        impulse = data.GetFloat("impulse", 0);
        var (shortest, longest) = Range(data, "life_time");
        (minLifeTime, maxLifeTime) = (Calc.Clamp(shortest, 0, LongestLife), Calc.Clamp(longest, 0, LongestLife));
        (minRotation, maxRotation) = Range(data, "rotation");
        shots = data.Get("shots", false);
        prewarm = !shots && data.Get("prewarm", false);
        _velocity = data.Get("velocity", Vector3.Zero);
        _force = data.Get("acceleration", Vector3.Zero);

        system.SceneObject.Layer = SceneObject.Layer;
        system.Shape = ReadShape(data);
        system.Speed = impulse;
        system.Life = (minLifeTime, maxLifeTime);
        system.Spin = Range(data, "life_rotation", 0);
        system.ColorOverLife = ReadColors(data);
        var size = data.Get("life_size", Vector2.One);
        system.SizeOverLife = Curve.Line((0, MathF.Abs(size.X)), (1, MathF.Abs(size.Y)));
        ReadAmount(system, data);
        Turn(Transform.Rotation);
    }

    private void ReadAmount(ParticleEmitter system, Table data)
    {
        var count = Calc.Clamp(data.GetInt("count", 100), 0, MaxParticles);
        var rate = data.GetFloat("rate", 1);
        if (shots)
        {
            shotsCount = (int)MathF.Ceiling(rate);
            shotsParticles = count;
            shotsStep = MathF.Max(Calc.Lerp(minLifeTime, maxLifeTime, 0.75f), ShortestStep);
            system.MaxCount = count * 2;
            return;
        }
        system.MaxCount = count;
        system.Rate = rate;
        system.Burst = (int)MathF.Floor(MathF.Min(rate, count));
    }

    /// <summary>The emitter's directions are those of the world, the record's those of the node.</summary>
    private void Turn(Quaternion rotation)
    {
        _rotation = rotation;
        if (particleSystem is not { } system)
            return;
        Point(system.Velocity, rotation * _velocity);
        Point(system.Force, rotation * _force);
        // Seen from behind.
        var extra = node!.scene.type != Scene.Type.Scene3D && rotation.Y != 0 ? 180 : 0;
        system.Turn = (minRotation + extra, maxRotation + extra);

        static void Point(MotionOverLife motion, Vector3 way) => (motion.X, motion.Y, motion.Z) = (way.X, way.Y, way.Z);
    }

    private static EmissionShape ReadShape(Table data) => data.Get("emitter_type", "") switch
    {
        "SphereZone" => new RoundShape
        {
            Size = Vector3.One * (2 * data.GetFloat("sphere_radius", 0)),
            IsHollow = data.Get("emit_from_shell", false),
        },
        "CubeZone" => new BoxShape { Size = data.Get("box_size", Vector3.Zero), LeadsOutwards = true },
        _ => new RoundShape { Size = _point },
    };

    /// <summary>From birth to death, with the shares of a life in which particles come and go.</summary>
    private static Gradient ReadColors(Table data)
    {
        var colors = data.GetArray<Color32>("life_color") is [var birth, var death, ..] ? new Gradient(birth, death) : new Gradient();
        var fades = data.Get("life_opacity", Vector2.Zero);
        var (fadeIn, fadeOut) = (Calc.Clamp01(fades.X), Calc.Clamp01(fades.Y));
        if (fadeIn + fadeOut > 1)
        {
            colors.Alphas = [.. Enumerable.Range(0, CrossingKeys).Select(i => At(i / (CrossingKeys - 1f)))];
            return colors;
        }
        var alphas = new List<AlphaKey> { (fadeIn, 1), (1 - fadeOut, 1) };
        if (fadeIn > 0)
            alphas.Insert(0, (0, 0));
        if (fadeOut > 0)
            alphas.Add((1, 0));
        colors.Alphas = [.. alphas];
        return colors;

        AlphaKey At(float time) => (time, Calc.Clamp01(time / fadeIn) * Calc.Clamp01((1 - time) / fadeOut));
    }

    private static (float From, float To) Range(Table data, string key, float usual = 1)
    {
        var range = data.Get(key, new Vector2(usual, usual));
        return (range.X, range.Y);
    }

    private Mesh FirstPartOf(Mesh mesh)
    {
        var parent = SceneObject.Parent;
        Log.Error($"Invalid particle {SceneObject.Name}{parent?.Name} {parent?.Parent?.Name}");
        var first = new Mesh();
        foreach (ref readonly var vertex in mesh.Vertices)
            first.Add(vertex);
        var corners = mesh.TrianglesOf(0);
        for (var i = 0; i < corners.Length; i += 3)
            first.AddTriangle(corners[i], corners[i + 1], corners[i + 2]);
        return first;
    }
}
