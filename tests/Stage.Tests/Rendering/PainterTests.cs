namespace Stage.Tests;

public sealed class PainterTests : IDisposable
{
    private readonly TestHost _host = new();

    public PainterTests() => _host.Root.Add("camera", new Camera());

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Neighbors_with_one_texture_are_drawn_in_one_call()
    {
        var (a, b) = (Pictures.Plain(Color.White), Pictures.Plain(Color.Black));
        Add(a, new SpriteRenderer());
        Add(a, new SpriteRenderer { IsAdditive = true, Color = new Color(1, 0, 0, 0.5f) });
        Add(b, new SpriteRenderer());
        Add(b, new SpriteRenderer { Material = new Material(Shaders.Gradient) });

        _host.Frame();

        Assert.Equal([12, 6, 6], _host.Host.Painter.Picture.Calls.ToArray().Select(s => s.IndexCount));
    }

    [Fact]
    public void Interface_pictures_can_add_their_light_too()
    {
        Add(null, new Image { IsAdditive = true, Color = new Color(1, 0, 0, 0.5f) });
        _host.Frame();
        Assert.Equal(new Color32(128, 0, 0, 0), _host.Host.Painter.Picture.Vertices[0].Color);
    }

    [Fact]
    public void A_steady_frame_makes_no_garbage()
    {
        _host.Root.Add("mirror", new Camera { Target = new Texture(64, 64) });
        var moving = new List<Transform>();
        for (var i = 0; i < 100; i++)
            moving.Add(Add(Pictures.Plain(Color.White), new SpriteRenderer()).Transform);

        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var frame = 0; frame < 10; frame++)
            {
                foreach (var transform in moving)
                    transform.LocalPosition = (frame * 0.1f, 0, MathF.Sin(frame + transform.StableId));
                _host.Host.Painter.Draw();
            }
        }));
    }

    [Fact]
    public void A_renderer_that_fails_spoils_only_itself()
    {
        Add(null, new Broken());
        var next = Add(Pictures.Plain(Color.White), new SpriteRenderer());

        _host.Frame();

        Assert.True(next.IsVisible);
        Assert.Contains("thing:Broken failed in Paint", Assert.Single(_host.Errors));
    }

    [Fact]
    public void Materials_are_shared_until_a_renderer_asks_for_its_own()
    {
        var shared = new Material(Shaders.Gradient);
        var (a, b) = (new SpriteRenderer { Material = shared }, new SpriteRenderer { Material = shared });
        shared.SetColor("_Color2", Color.Black);
        b.OwnMaterial.SetColor("_Color2", Color.White);
        b.OwnMaterial.SetOffset("_MainTex", (0.5f, 0));

        Assert.Equal((Color.Black, Color.White), (a.Material.GetColor("_Color2"), b.Material.GetColor("_Color2")));
        Assert.Equal((new Vector2(0.5f, 0), Vector2.One), (b.Material.GetOffset("_MainTex"), b.Material.GetScale("_MainTex")));
    }

    [Fact]
    public void A_copy_shares_a_shared_material_and_gets_its_own_one_for_an_own_one()
    {
        var shared = new Material(Shaders.Gradient);
        var (a, b) = (Add(null, new SpriteRenderer { Material = shared }), Add(null, new SpriteRenderer { Material = shared }));
        b.OwnMaterial.SetColor("_Color", Color.Black);

        var copy = b.SceneObject.Copy().Get<SpriteRenderer>()!;
        b.OwnMaterial.SetColor("_Color", Color.Clear);

        Assert.Same(shared, a.SceneObject.Copy().Get<SpriteRenderer>()!.Material);
        Assert.Equal(Color.Black, copy.Material!.GetColor("_Color"));
        Assert.Same(copy.Material, copy.OwnMaterial);
    }

    private T Add<T>(Sprite? sprite, T renderer) where T : Renderer
    {
        if (renderer is SpriteRenderer shows)
            shows.Sprite = sprite;
        _host.Root.Add("thing", renderer);
        return renderer;
    }

    private sealed class Broken : Renderer
    {
        public override Bounds WorldBounds => default;

        protected internal override void Paint(Painter painter) => throw new InvalidOperationException("no paint");
    }
}
