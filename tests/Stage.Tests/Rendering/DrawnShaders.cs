/*
 * Finds the shaders held in static fields of a program's classes and draws with them, so that a
 * derived test class can compare colors at chosen places. AssertDraws builds a material, fills it
 * from a line of words through Apply, puts a square into the scene and hands the expected colors
 * to ColorsLike. ColorsLike draws into a texture half the size of the screen and answers in the
 * form of the expected text, so one string comparison checks all places. The host is made anew for
 * each test, while the window comes from a class fixture and is shared.
 */
using System.Globalization;
using System.Reflection;

namespace Stage.Tests;

/// <summary>Draws a square of 4 x 4 units in the middle of a black picture with any shader that a program has.</summary>
public abstract class DrawnShaders : IClassFixture<OffscreenWindow>, IDisposable
{
    private protected const int Width = Screen.Width / 2;
    private protected const int Height = Screen.Height / 2;

    private protected readonly TestHost _host;

    private readonly Shader[] _all;

    protected DrawnShaders(OffscreenWindow window, Assembly program)
    {
        _host = new TestHost(window.Options);
        _host.Root.Add("camera", new Camera { Background = Color.Black });
        _all = [.. ShadersOf(program)];
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Every_shader_compiles()
    {
        foreach (var shader in _all)
            _host.Root.Add(shader.Name, new SpriteRenderer { Sprite = Pictures.Plain(Color.White), Material = new Material(shader) });

        // Called for the drawing it does, which makes the shaders run; its answer is not used.
        // What counts is that the log stays empty.
        ColorsLike("0 0 #ffffff");

        Assert.Empty(_host.Entries);
    }

    /// <summary>
    /// Single throws if no shader or more than one has the name.
    /// </summary>
    private protected Material MaterialOf(string shader) => new(_all.Single(each => each.Name == shader));

    /// <param name="settings">"name value" pairs; "global" before a name sets it for all materials.</param>
    /// <param name="expected">See <see cref="ColorsLike"/>.</param>
    private protected void AssertDraws(string shader, string settings, string expected)
    {
        var material = MaterialOf(shader);
        // Comes before the picture is chosen, because the settings may name a _MainTex; without
        // one a white picture is used.
        Apply(new Queue<string>(settings.Split(' ')), material);
        var picture = material.GetTexture("_MainTex") ?? TextureOf("white");
        _host.Root.Add("square", new SpriteRenderer { Sprite = new Sprite(picture) { PixelsPerUnit = 1 }, Material = material })
            .Transform.Scale = (4f / picture.Width, 4f / picture.Height, 1);

        // Places that fit come back word for word, so a failure shows the real color just where it
        // differs.
        Assert.Equal(expected, ColorsLike(expected));
        Assert.Empty(_host.Entries);
    }

    /// <summary>
    /// Takes the words from the front, two for a setting or three with "global": "global _A 0.5 _B
    /// on" sets _A for all materials and _B for this one. A name without a value makes Dequeue
    /// throw.
    /// </summary>
    private static void Apply(Queue<string> words, Material own)
    {
        while (words.TryDequeue(out var name))
        {
            var material = name == "global" ? Shaders.Global : own;
            if (name == "global")
                name = words.Dequeue();
            var value = words.Dequeue();
            // The kind is looked up in the material's own shader even for a global setting, so the
            // shader must have that property as well.
            switch (own.Shader.Properties.Single(property => property.Name == name).Kind)
            {
                case ShaderPropertyKind.Number: material.SetNumber(name, Number(value)); break;
                case ShaderPropertyKind.Switch: material.SetSwitch(name, value == "on"); break;
                case ShaderPropertyKind.Color: material.SetColor(name, Color.Parse(value)); break;
                case ShaderPropertyKind.Colors: material.SetColors(name, [.. value.Split(',').Select(Color.Parse)]); break;
                case ShaderPropertyKind.Texture: material.SetTexture(name, TextureOf(value)); break;
                default:
                    // Other kinds are read as vectors and need four numbers parted by commas;
                    // fewer end in an index error.
                    var four = value.Split(',').Select(Number).ToArray();
                    material.SetVector(name, (four[0], four[1], four[2], four[3]));
                    break;
            }
        }
    }

    /// <summary>
    /// "left" is one opaque white pixel beside a clear one, without smoothing so that the edge
    /// stays sharp; "ramp" goes from black to white in 256 steps. Other names, misspelled ones too,
    /// give plain white.
    /// </summary>
    private protected static Texture TextureOf(string name) => name switch
    {
        "halves" => Pictures.Halves(top: Color.White, bottom: new Color(1, 0, 0)).Texture,
        "left" => new Texture(2, 1, [255, 255, 255, 255, 0, 0, 0, 0]) { Smooth = false },
        "ramp" => new Texture(256, 1, [.. Enumerable.Range(0, 256).SelectMany(i => new[] { (byte)i, (byte)i, (byte)i, (byte)255 })]),
        _ => Pictures.Plain(Color.White).Texture,
    };

    /// <summary>
    /// Reads "0.5" the same way whatever the language of the system.
    /// </summary>
    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>The colors at the same places, written in the same way; one that is as good as the expected one counts as that.</summary>
    private protected string ColorsLike(string expected)
    {
        _host.Frame();
        using var target = new Texture(Width, Height) { IsOpaque = true };
        Screen.DrawInto(target);
        var shot = Bitmap.Of(target);
        return string.Join(", ", expected.Split(", ").Select(text =>
        {
            var words = text.Split(' ');
            // Places are in units from the middle, with 50 pixels a unit as the target is half as
            // wide as the screen: "1 1" lies 50 pixels from the middle on both axes.
            var (x, y) = (Width / 2 + (int)(Number(words[0]) * 50), Height / 2 + (int)(Number(words[1]) * 50));
            var pixel = shot[x, y];
            Color32 wanted = Color.Parse(words[2]);
            // Up to 8 steps off in a channel counts as equal, so 128 accepts 120 to 136. Alpha is
            // not compared.
            var isGood = Math.Abs(pixel.R - wanted.R) <= 8 && Math.Abs(pixel.G - wanted.G) <= 8 && Math.Abs(pixel.B - wanted.B) <= 8;
            return isGood ? text : $"{words[0]} {words[1]} {pixel}";
        }));
    }

    /// <summary>Each is a constant of some class.</summary>
    private static IEnumerable<Shader> ShadersOf(Assembly program) =>
        from type in program.GetTypes()
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        where field.FieldType == typeof(Shader) || field.FieldType == typeof(Shader[])
        from shader in field.GetValue(null) as Shader[] ?? [(Shader)field.GetValue(null)!]
        select shader;
}
