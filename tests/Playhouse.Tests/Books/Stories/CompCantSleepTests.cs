namespace Playhouse.Tests.Books;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class CompCantSleepTests() : BookPlay("comp-cant-sleep")
{
    [Fact]
    public void Everybody_is_asleep_with_a_blanket_or_a_pillow_and_without_light()
    {
        Open("title");
        WaitFor("bed");

        Turn("race");
        // While Velo is away, the blanket goes back to its line.
        _show.Tap(new Vector2(500, 400));
        _show.Play(2.4f);
        Carry(from: (1120, 920), to: (1050, 535));
        _show.Play(4);
        Carry(from: (1120, 920), to: (1050, 535));
        Assert.Empty(_messages.All);
        TapLamp(320, 652);
        WaitForMessage("Velo");

        Turn("lake");
        // The other way round it is right too, but not by day.
        TapLamp(283, 644);
        TapLamp(283, 644);
        Carry(from: (210, 330), to: (1450, 430));
        Assert.Single(_messages.All);
        TapLamp(283, 644);
        WaitForMessage("Plezio");

        Turn("rock");
        TapLamp(301, 568);
        Carry(from: (310, 320), to: (1100, 400));
        WaitForMessage("Pahi");

        Turn("home");
        _show.Tap(new Vector2(900, 390));
        _show.Play(2);
        Carry(from: (1100, 380), to: (560, 400));
        TapLamp(251, 568);
        // His tail is still out.
        _show.Play(1.5f);
        Assert.Equal(3, _messages.All.Count);
        _show.Tap(new Vector2(715, 510));
        WaitForMessage("Comp");
        Assert.Equal(4, _messages.All.Count);
        Assert.Empty(_show.Errors);
    }

    private void Carry(Vector2 from, Vector2 to)
    {
        _show.Drag(from, to);
        _show.Play(1);
    }

    /// <summary>Some hands touch twice where they mean once.</summary>
    private void TapLamp(float x, float y)
    {
        _show.Tap(new Vector2(x, y));
        _show.Play(0.2f);
        _show.Tap(new Vector2(x, y));
        _show.Play(0.6f);
    }

    private void WaitForMessage(string friend) => _show.PlayUntil(() => _messages.All.LastOrDefault() == "method=" + friend);
}
