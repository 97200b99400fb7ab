using Playhouse.Games.MagicSchool;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>Whole rounds in the school, with its screens, its panel and its ways out of a room.</summary>
public sealed class CrystalsRoundTests : GameTests
{
    private const string School = "School";
    private const string Orange = "crystals-orange";
    private const string Blue = "crystals-blue";

    private int _rounds;

    public CrystalsRoundTests()
    {
        Running.Games =
        [
            .. App.Games.Where(game => !game.Packs.Contains(MagicSchoolGame.Pack)),
            new GameModule
            {
                Islands = [],
                Packs = [MagicSchoolGame.Pack],
                Scenes = [new(School, static () => new CrystalsSchool())],
                ScreenSets = [static () => new ScreenSet
                {
                    Name = SchoolScreens.Set.Name,
                    _screenDatas = [new(SchoolScreens.RoundPotions, new Template("Choice", MakeChoice), "Default")],
                }],
                LeavesPersistentObjects = true,
            },
        ];
    }

    private static RoundPotionsScreen Choice => Scenes.Find<RoundPotionsScreen>(Search.All)!;

    private static MSScenesManager Rooms => MSScenesManager.instance!;

    private static DragObject[] Crystals => Scenes.Find<CrystalDrag>()!._crystals;

    private static (int Stored, int Shown) Count(string element) => (GameDataPrefs.GetElementCountByUniqueName(element),
        ScrollMenuDragManager.instance!.scrollElements.Single(own => own.GetUniqueName() == element).ItemCount);

    [Fact]
    public void Each_right_formula_gives_a_potion_also_after_a_spoiled_one()
    {
        Begin();
        Pick(Orange);
        Win();
        PlayUntilChoice();
        Pick(Blue);
        PlayUntil(() => Scenes.Find("Ready")!.ActiveInTree && Scenes.Find<CrystalsFormulaScroll>()!.Transform.Scale == Vector3.One);
        Running.Play(0.1f);
        Scenes.Find<CrystalsGameManager>()!.CheckButtonPress();
        PlayUntilChoice();
        Assert.Equal((0, 0), Count("CrystalsBlue"));
        Pick(Blue);
        Win();
        PlayUntilChoice();
        Pick(Orange);
        Win();
        PlayUntilChoice();

        Assert.Equal(((2, 2), (1, 1), 4), (Count("CrystalsOrange"), Count("CrystalsBlue"), _rounds));
        AssertNothingFailed();
    }

    /// <summary>Seconds after the pick, or else after the judgment.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(4.5f, false)]
    [InlineData(0, true)]
    [InlineData(1.3f, true)]
    [InlineData(2.3f, true)]
    public void After_leaving_at_any_moment_the_choice_is_whole_and_the_prize_counts_once(float seconds, bool isWon)
    {
        Begin();
        Pick(Orange);
        if (isWon)
            Win();
        Running.Play(seconds);

        GoTo(SceneName.Menu);
        Assert.False(Choice.SceneObject.ActiveInTree);
        Assert.Equal(isWon ? (1, 1) : (0, 0), Count("CrystalsOrange"));

        GoTo(SceneName.Crystals);
        AssertChoiceIsWhole();
        Pick(Blue);
        Win();
        PlayUntilChoice();
        Assert.Equal((1, 1), Count("CrystalsBlue"));
        AssertNothingFailed();
    }

    [Fact]
    public void Two_picks_at_once_start_one_round()
    {
        Begin();
        Button(Orange).Click();
        Button(Blue).Click();
        Running.Play(6);

        Assert.Equal(1, _rounds);
        Assert.Equal(PotionColor.Orange, Scenes.Find<CrystalPotionMaker>()!.potionColor);
    }

    [Fact]
    public void A_pick_while_the_board_still_returns_begins_a_round_that_nothing_resets()
    {
        Begin();
        Pick(Orange);
        Win();
        PlayUntil(() => Choice.IsOpen);
        Running.Play(0.2f);
        var resets = 0;
        Button(Blue).Click();
        Signals.Get<ResetTheGameSignal>().AddListener(() => resets++);
        Running.Play(6);

        Assert.Equal((2, 0, false), (_rounds, resets, Choice.SceneObject.Active));
        Win();
        PlayUntilChoice();
        Assert.Equal((1, 1), Count("CrystalsBlue"));
    }

    [Fact]
    public void The_hand_leads_a_resting_child_to_the_plate_and_hides_from_a_touch()
    {
        Begin();
        Pick(Orange);
        var hand = Scenes.Find<CrystalsTutorial>()!._hand;
        var plate = Camera.Main!.ToScreen(Scenes.Find("Plate")!.Transform.Position);
        Running.Play(5.3f);
        Assert.Equal(0, hand.Alpha);
        PlayUntil(() => hand.Alpha == 1, seconds: 0.6f);
        PlayUntil(() => Vector2.Distance(hand.Position, plate) < 1, seconds: 1.2f);

        Running.Tap(Crystals[0].SceneObject.Name);
        Running.Play(0.6f);
        Assert.Equal(0, hand.Alpha);
        Scenes.Find<CrystalsFormula>()!.ShowHintWithoutDelay();
        PlayUntil(() => hand.Alpha == 1, seconds: 0.9f);
    }

    private static Button Button(string prize) => Choice.SceneObject.Find(prize)!.Get<Button>()!;

    private static SceneObject MakeChoice()
    {
        var screen = new RoundPotionsScreen();
        var board = new ChoiceBoard(screen);
        var lights = board.Screen.Add("Lights", LayoutRect.Fill()).Add(new Image());
        lights.Transform.MoveToBack();
        screen._popup = new CrystalsPopupAnimation { _popupToAnimate = board.Board.Transform, _bg = screen._fade, _lights = lights };
        foreach (var color in (PotionColor[])[PotionColor.Orange, PotionColor.Blue])
        {
            var picker = new CrystalsPopupPotionButton { _potionColor = color, _colors = CrystalsRig.Colors };
            board.Add(GameType.Crystals, color, picker, picker.SetTargetsAndStartTheGame);
        }
        return board.Screen;
    }

    private void Begin()
    {
        Running.Start(School);
        Signals.Get<StartTheGameSignal>().AddListener(() => _rounds++);
        PlayUntilChoice();
    }

    private void GoTo(SceneName room)
    {
        Rooms.LoadScene(room);
        Running.Play(3);
        Assert.Equal(room, Rooms.CurrentSceneName);
    }

    private void PlayUntilChoice()
    {
        PlayUntil(() => !Running.IsCovered && Choice.IsOpen);
        Running.Play(1);
        AssertChoiceIsWhole();
    }

    private void AssertChoiceIsWhole()
    {
        var (screen, board) = (Choice, Choice._content);
        Assert.Equal((true, 1, 0.5f), (screen.SceneObject.ActiveInTree, screen._fadeScreen.Alpha, screen._fade.Color.A));
        Assert.Equal(0, Vector3.Distance(board.WorldScale / screen.Transform.WorldScale.X, Vector3.One), 0.001f);
        Assert.All(Crystals, crystal => Assert.Equal(crystal.StartDropPosition!.Transform.Position, crystal.Transform.Position));
    }

    private void Pick(string prize)
    {
        var rounds = _rounds;
        Running.Tap(prize);
        Assert.Equal(rounds + 1, _rounds);
    }

    /// <summary>By taps alone. The hint presses the button.</summary>
    private void Win()
    {
        (int State, DragObject? Crystal) next = default;
        bool? judgement = null;
        Signals.Get<FormulaStateSignal>().AddListener(Hear);
        Signals.Get<IfFormulaCorrectSignal>().AddListener(Judge);
        Running.Play(4.2f);
        Scenes.Find<CrystalDrag>()!.StarTheGame();
        while (next.State == CrystalsFormula.IsShort)
        {
            Running.Tap(next.Crystal!.SceneObject.Name);
            Running.Play(0.2f);
        }
        PlayUntil(() => judgement != null, seconds: 3);
        Signals.Get<FormulaStateSignal>().RemoveListener(Hear);
        Signals.Get<IfFormulaCorrectSignal>().RemoveListener(Judge);
        Assert.True(judgement);

        void Hear(int state, DragObject? crystal) => next = (state, crystal);

        void Judge(bool isRight) => judgement = isRight;
    }

    private sealed class CrystalsSchool() : SchoolScene(SceneName.Crystals)
    {
        protected override string Pack => MagicSchoolGame.Pack;

        protected override SceneReference[] Rooms =>
        [
            new(SceneName.Menu, new Template("Hall", static () => new SceneObject("Hall"))),
            new(SceneName.Crystals, new Template("Crystals", static () => CrystalsRig.Make()) { ArtFolders = ["shared/hand"] }),
        ];
    }
}
