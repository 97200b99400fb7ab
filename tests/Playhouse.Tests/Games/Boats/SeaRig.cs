using Director;
using Playhouse.Games.Boats;
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Tests.Games.Boats;

/// <summary>A boat on the open sea, without a window, that has just sailed out. Finger and frames are those of every driver.</summary>
internal sealed class SeaRig : Driver, IDisposable
{
    private const float Start = 100;

    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });

    /// <param name="boat">The name of its model.</param>
    /// <param name="isReady">False leaves the boat on its way out.</param>
    public SeaRig(string boat = "Sailboat", bool isReady = true)
    {
        Layers.Define();
        foreach (var template in BoatTemplates.AsTemplates)
            template.Register();
        Scenes.Register("Sea", () => new Sea(boat));
        Scenes.Load("Sea");
        PlayUntil(() => Scenes.Find<BoatDrag>() != null);
        var made = Scenes.Find<BoatDrag>()!;
        SceneTransition.OnSceneLoadEnd(BoatScenes.Sea);
        made.BoatInitialize((Start, -1, 0));
        made.isTouchable = false;
        made.Run(Start, made.yPosition);
        if (isReady)
            PlayUntil(() => made is { isTouchable: true, boatSounds.startedEngine: true });
    }

    public static TheoryData<string> Boats => [.. BoatTemplates.All.Select(model => model.Name)];

    public BoatDrag Boat => BoatDrag.instance!;

    public Body Body => Boat.rigid;

    public Animator Moves => Boat.boatAnimation!.boatsAnimator;

    /// <summary>The height of the boat above the water.</summary>
    public float Height => Body.Position.Y - BoatFloat.instance!.water.HeightAt(Body.Position.X)!.Value;

    /// <summary>The pixel at which a finger takes the boat by the hull.</summary>
    public Vector2 OnBoat => Camera.Main!.ToScreen(Body.Position);

    /// <summary>Something that stands in the sea, at its own height.</summary>
    public static (SceneObject Object, float X) Place(Template template, float x)
    {
        var made = template.Make(Scenes.Active.Root);
        made.Transform.SetPositionXY(x, made.Transform.Position.Y);
        return (made, x);
    }

    public void Minimise(bool isMinimised) => _host.Host.Pause(isMinimised);

    /// <summary>The finger is far ahead of the boat.</summary>
    public void Push() => Press((Screen.Width - 20, 500));

    public void Dispose()
    {
        Assert.Empty(_host.Errors);
        _host.Dispose();
    }

    private sealed class Sea(string boat) : SceneDefinition
    {
        protected override string Pack => BoatsGame.Pack;

        protected override IReadOnlyList<string> ArtFolders => [.. base.ArtFolders, "shared/particles"];

        protected override void Build(SceneObject root)
        {
            var camera = root.Add("Camera", at: (Start, 0), new Camera(), new LinkPositionCamera { yLimitMinMax = (-6.5f, 10) });
            SeaWater.AddTo(root, camera.Transform);
            SeaScene.AddTouches(root);
            foreach (var y in (float[])[SeaScene.Floor, SeaScene.Ceiling])
                root.Add("End", at: (SeaScene.Length / 2, y + MathF.Sign(y) * 0.5f), new BoxCollider { Size = (SeaScene.Length, 1) });
            root.Add(Templates.Find($"Boats/{boat}")!.MakeAsleep());
        }
    }
}
