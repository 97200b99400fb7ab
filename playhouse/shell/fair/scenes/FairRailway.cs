namespace Playhouse.Shell;

/// <summary>A viaduct far behind the rides. While one of them runs, a train crosses it, or trolleys with what the fair needs.</summary>
internal static class FairRailway
{
    /// <summary>The sorting order: before the far hills, and behind the near ones.</summary>
    private const int Order = -75;

    private const float Height = -1.5f;
    private const float PieceWidth = 16;

    /// <summary>The distance from the middle at which nothing is seen any more.</summary>
    private const float Edge = 15.5f;

    private const float Pause = 2;
    private const float Crossing = 20;

    private static readonly PerRun<Material> _paint = new(static () => new Material(Shaders.Sprite));

    private static readonly Clip _puffs = new("puffs", 1.6f,
        Clip.Scale("puff-1", (0, 0.7f), (0.8f, 1.1f), (1.6f, 0.7f)),
        Clip.Scale("puff-2", (0, 1.1f), (0.8f, 0.8f), (1.6f, 1.1f)),
        Clip.Scale("puff-3", (0, 0.8f), (0.8f, 1.1f), (1.6f, 0.8f)))
    { Loops = true };

    /// <summary>Both layers take as long, so the signal before the child lets each train pass.</summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Int("Variant"), Parameter.Int("First")],
        States =
        [
            new("Waiting", new Clip("waiting", Pause))
            {
                Behaviours = [new RailsAnimation()],
                Transitions = [After("Train", "Variant == 0"), After("Trolleys", "Variant == 1")],
            },
            Cross("Train", -2 * Edge),
            Cross("Trolleys", 2 * Edge),
        ],
        Above =
        [
            new("Signals",
                new("Stop", new Clip("stop", Pause))
                {
                    Behaviours = [new TrolleysAnimationController()],
                    Transitions = [After("Signal 0", "First == 0"), After("Signal 1", "First == 1"), After("Signal 2", "First == 2")],
                },
                LetPass(0), LetPass(1), LetPass(2)),
        ],
    };

    /// <summary>The material of the viaduct, for the night to color.</summary>
    public static Material Paint => _paint.Value;

    public static void AddTo(SceneObject root, ScrollView scroll)
    {
        var railway = root.Add("Railway", at: (0, Height), new SortingGroup { Order = Order });
        var rails = new ParallaxCustom
        {
            _step = PieceWidth,
            _scrollRect = scroll,
            part1 = AddPiece(railway, 0),
            part2 = AddPiece(railway, 1),
            part3 = AddPiece(railway, 2),
        };
        railway.Add(rails);
        railway.Add("Train", at: (Edge, 0)).Add(Train());
        railway.Add("Trolleys", at: (-Edge, 0)).Add(Evening(Content.Figure("far-trolleys")));
        railway.Add(new Animator(_machine));
        railway.Add(new RailWaysController { _rails = rails });
    }

    private static MachineState Cross(string train, float way) =>
        new(train,
            new Clip(train, Crossing,
                Clip.Move(train, new Key(0, 0, 0, Interpolation.Linear), new Key(Crossing, way, 0, Interpolation.Linear))))
        {
            Transitions = [After("Waiting")],
        };

    private static MachineState LetPass(int piece) =>
        new($"Signal {piece}",
            new Clip("let pass", Crossing, Clip.Turn($"Piece {piece}/arm", (0, 0), (0.6f, 50), (Crossing - 2, 50), (Crossing - 1, 0))))
        {
            Transitions = [After("Stop")],
        };

    /// <summary>A transition without a blend, which would be seen as a train that darts back.</summary>
    private static Transition After(string state, params Condition[] conditions) => new(state, conditions) { ExitTime = 1, Blend = 0 };

    private static ParallaxCustom.Part AddPiece(SceneObject railway, int index)
    {
        var piece = railway.Add(Content.Figure($"viaduct-{index + 1}"));
        piece.Name = $"Piece {index}";
        foreach (var part in (string[])["land", "arm"])
            foreach (var sprite in piece.Find(part)!.GetAllBelow<SpriteRenderer>(Search.All))
                sprite.Material = Paint;
        return new ParallaxCustom.Part { _index = index, _transform = piece.Transform };
    }

    private static SceneObject Train()
    {
        var train = Content.Figure("far-train");
        Evening(train.Find("body")!);
        train.Add(new ClipPlayer { First = _puffs });
        return train;
    }

    private static SceneObject Evening(SceneObject drawing)
    {
        drawing.Add(new NightModeFrontObjects { colorNight = Color.Parse("#8d97d8") });
        return drawing;
    }
}
