using Playhouse.Shell;
using Playhouse.Tests.Games;
using GameWindow = Playhouse.Shell.GameWindow;

namespace Playhouse.Tests.Shell.Books;

/// <summary>Popups in a scene that has nothing but what every scene with books has around it.</summary>
public sealed class PopupTests : GameTests
{
    private const string Desk = "Desk";

    private readonly List<string> _heard = [];
    private readonly SceneObject _windows;

    public PopupTests()
    {
        Open("Room A");
        Running.Register(Desk, static root => root.Add(BookWindows.MakeFrame()));
        GlobalSceneManager.Instance.LoadScene(Desk);
        PlayUntil(() => Running.IsIn(Desk));
        _windows = Scenes.Find("Windows")!;
    }

    private static bool MayOpenBook => ScenesManagerQ2.Instance.CanLoadScene();

    [Theory]
    [InlineData(Popup.ShowType.ScaleAndFade)]
    [InlineData(Popup.ShowType.MoveBottom)]
    [InlineData(Popup.ShowType.Fade)]
    public void Nothing_answers_while_a_popup_moves_and_no_book_opens_below_it(Popup.ShowType type)
    {
        var popup = Add(new Popup { showType = type });
        popup.Show(isShown => _heard.Add($"shown {isShown}"));
        popup.Show(isShown => _heard.Add($"again {isShown}"));
        Assert.False(Pointers.Enabled);
        Running.Play(0.6f);
        Assert.Equal((true, false), (Pointers.Enabled, MayOpenBook));
        Assert.Equal((1, 1, Vector3.Zero), (popup.fadeScreen.Alpha, popup.content.Alpha, popup.content.Transform.LocalPosition));

        popup.Hide(() => _heard.Add("hidden"));
        Assert.False(Pointers.Enabled);
        Running.Play(0.6f);
        Assert.Equal((true, true), (Pointers.Enabled, MayOpenBook));
        Assert.Equal(["again False", "shown True", "hidden"], _heard);
        Assert.False(popup.popupCanvas!.Active);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(1)]
    public void One_that_is_destroyed_holds_nothing_back(float seconds)
    {
        var popup = Add(new Popup());
        popup.Show();
        Running.Play(seconds);
        popup.SceneObject.Destroy();
        Running.Play(0.1f);
        Assert.Equal((true, true), (Pointers.Enabled, MayOpenBook));
    }

    [Fact]
    public void Music_is_silent_until_the_last_popup_has_gone_whichever_goes_first()
    {
        var music = _windows.Add("Music").Add(new SoundSource());
        music.SceneObject.Add(new AudioController());
        Popup lower = Add(new Popup()), upper = Add(new Popup());
        foreach (var popup in (Popup[])[lower, upper])
        {
            popup.Show();
            Running.Play(0.6f);
        }

        lower.Hide();
        Running.Play(0.6f);
        Assert.Equal((upper, true), (PopupManager.PeakFromBackStack(), music.Mute));
        PopupManager.HideBack();
        Running.Play(0.6f);
        Assert.Equal((0, false), (PopupManager.GetBakStackSize(), music.Mute));
    }

    [Theory]
    [InlineData("Okay", "yes")]
    [InlineData("Cancel", "no")]
    [InlineData("back", "no")]
    public void An_alert_keeps_its_question_and_answers_once(string how, string answer)
    {
        var alert = GameWindow.instance!.NoNetwork;
        alert.Show("Yes", "No", "Now?", () => _heard.Add("yes"), () => _heard.Add("no"), null);
        alert.Show("Oui", "Non", "Maintenant?", () => _heard.Add("oui"), () => _heard.Add("non"), null);
        alert.Show(() => _heard.Add("never"), () => _heard.Add("refused"), null);
        Running.Play(0.6f);
        Assert.Equal(("Yes", "No", "Now?"), (alert.lblOk!.Text, alert.lblCancel!.Text, alert.lblTitle!.Text));

        for (var tries = 0; tries < 2; tries++)
            if (how == "back")
                Running.Back();
            else
                Running.Tap(At(alert.SceneObject.Find(how)!));
        Running.Play(0.6f);
        Assert.Equal(["refused", answer], _heard);
        Assert.True(MayOpenBook);
    }

    [Fact]
    public void Three_digits_in_their_order_open_the_gate()
    {
        var gate = Scenes.Find<ParentGate>()!;
        gate.Show(isPassed => _heard.Add($"{isPassed}"));
        gate.Show(isPassed => _heard.Add($"second {isPassed}"));
        Running.Play(0.6f);
        gate.Type([.. gate.Digits().Select(digit => (digit + 1) % 10)]);
        Running.Play(0.6f);
        gate.Show(isPassed => _heard.Add($"too early {isPassed}"));
        Assert.False(gate.windowIsActive);
        PlayUntil(() => !GateLock.IsShut);

        gate.Show(isPassed => _heard.Add($"{isPassed}"));
        Running.Play(0.6f);
        var digits = gate.Digits();
        gate.Type(digits[0]);
        Assert.StartsWith("<color=#129700>", gate.lblQuestion.Text, StringComparison.Ordinal);
        gate.Type(digits[1..]);
        gate.Type(digits);
        Running.Play(0.6f);
        Assert.Equal(["second False", "False", "too early False", "True"], _heard);

        gate.Show(isPassed => _heard.Add($"{isPassed}"));
        Running.Play(0.6f);
        Running.Back();
        Running.Play(0.6f);
        Assert.Equal("False", _heard[^1]);
        Assert.Equal(5, _heard.Count);
    }

    [Fact]
    public void A_sum_has_one_right_answer_among_three_and_the_first_tap_closes_it()
    {
        var gate = new BookParentGateNumbers();
        var panel = gate.AddPanel(_windows, "gate-title", (1160, 600));
        gate._questionText = panel.Add("Sum").Add(new Label());
        gate._answerTexts =
            [.. Enumerable.Range(0, 3).Select(_ => panel.Add("Button", new CustomButtonColor()).Add("Number").Add(new Label()))];
        HashSet<float> places = [];
        for (var round = 0; round < 30; round++)
        {
            gate.Show(() => _heard.Add("right"), () => _heard.Add("wrong"));
            Running.Play(0.5f);
            var sum = gate._questionText.Text.TrimEnd('=').Split('+').Sum(int.Parse);
            Assert.InRange(sum, 11, 19);
            Assert.Distinct(gate._answerTexts.Select(answer => answer.Text));
            Assert.Equal([-450, 0, 450], gate._answerTexts.Select(answer => answer.SceneObject.Parent!.Transform.LocalPosition.X).Order());

            var right = gate._answerTexts.Single(answer => int.Parse(answer.Text) == sum);
            places.Add(right.SceneObject.Parent!.Transform.LocalPosition.X);
            var isRight = round % 2 == 0;
            gate.CheckAnswer(isRight ? right : gate._answerTexts.First(answer => answer != right));
            Running.Play(0.5f);
            Assert.Equal(isRight ? "right" : "wrong", _heard[^1]);
            Assert.True(MayOpenBook);
            PlayUntil(() => !GateLock.IsShut);
        }
        Assert.Equal((30, 3), (_heard.Count, places.Count));
    }

    [Fact]
    public void Each_press_of_the_back_key_closes_one_thing_and_the_last_one_leads_to_the_menu()
    {
        var alert = GameWindow.instance!.NoNetwork;
        alert.Show();
        Running.Play(0.6f);
        ScreenIds.Exit.Show();
        Running.Play(0.6f);

        Running.Back();
        Running.Play(0.6f);
        Assert.True(alert.windowIsActive && Scenes.Find<ScreenController>()!.IsClear);
        Running.Back();
        // While it goes, nobody hears of the key.
        Running.Back();
        Running.Play(0.6f);
        Running.Back();
        Running.Play(1);
        Assert.Equal((false, true), (alert.windowIsActive, Running.IsIn(Desk)));
        Running.Back();
        PlayUntil(() => Running.IsIn(GlobalSceneManager.Menu));
        AssertNothingFailed();
    }

    private static Director.Place At(SceneObject thing) => new(thing.Rect.Position);

    private T Add<T>(T popup) where T : Popup
    {
        popup.AddPanel(_windows, "gate-title", (1160, 600));
        return popup;
    }
}
