/*
 * Checks how a label's text is enlarged for some languages and bent along a curve. The constructor
 * loads the languages and hangs one label on a sign in a test host; a test then adds the component
 * it is about, switches the language or the words, and reads the label back. Some effects are due
 * at once and others only after a frame, so the places where Frame and Play are called are part of
 * what is tested.
 */
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class TextFixTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Label _label = new() { FontSize = 40, LineSpacing = 1.2f };
    private readonly SceneObject _sign;

    public TextFixTests()
    {
        // These five languages know only hello. The term bye exists in Hebrew alone, so a test
        // that needs it must switch to he first.
        foreach (var code in (string[])["en", "ko", "ar", "ja", "pt-BR"])
            Languages.Add(code, "hello = Hello");
        Languages.Add("he", "hello = שלום לכולם\nbye = להתראות מחר");
        _sign = _host.Root.Add("Sign", _label);
    }

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Hebrew takes 40 to 60, which is 1.5 times as large, but 250 ends at 300 instead of 375, so
    /// the growth has a ceiling.
    /// </summary>
    [Theory]
    [InlineData(40, "ko", 54)]
    [InlineData(40, "he", 60)]
    [InlineData(40, "ar", 60)]
    [InlineData(41, "ja", 51)]
    [InlineData(250, "he", 300)]
    public void Small_scripts_are_written_larger_while_their_language_holds(float own, string code, float size)
    {
        _label.FontSize = own;
        Languages.Code = code;
        _sign.Add(new ScaleTextFont());
        _host.Frame();
        Assert.Equal((size, 1.2f), (_label.FontSize, _label.LineSpacing));

        // The copy is made while the label is enlarged, yet it must also return to the size the
        // label had before, so it may not take the enlarged size for its own.
        var copy = _sign.Copy().Get<Label>()!;
        Languages.Code = "en";
        Assert.Equal((own, own), (_label.FontSize, copy.FontSize));
    }

    [Theory]
    [InlineData("ja", 70, 2)]
    [InlineData("pt-BR", 40, 1.2f)]
    public void The_first_entry_that_contains_the_code_counts(string code, float size, float spacing)
    {
        // An entry matches when its own code contains the current one: ja is found in ja-JP, which
        // comes before the exact ja, while pt does not contain pt-BR and leaves the label at 40
        // and 1.2.
        var scale = _sign.Add(new ScaleTextFont
        {
            isSelfExecute = false,
            languagesForScale = [new("pt", 60, 1), new("ja-JP", 70, 2), new("ja", 80, 3)],
        });
        _host.Frame();
        Languages.Code = code;
        // With isSelfExecute off, a change of language alone does nothing; the size waits for
        // ForceScaleFontSize.
        Assert.Equal(40, _label.FontSize);

        scale.ForceScaleFontSize();
        Assert.Equal((size, spacing), (_label.FontSize, _label.LineSpacing));
    }

    [Fact]
    public void A_hidden_text_catches_up_with_the_language_when_it_is_shown()
    {
        _sign.Add(new ScaleTextFont());
        _host.Frame();
        _sign.Active = false;
        Languages.Code = "he";
        Assert.Equal(40, _label.FontSize);
        _sign.Active = true;
        Assert.Equal(60, _label.FontSize);
    }

    [Fact]
    public void No_old_text_comes_back_in_a_language_that_runs_to_the_left()
    {
        var words = _sign.Add(new LocalizedLabel { Term = "hello" });
        var scale = _sign.Add(new ScaleTextFont());
        Languages.Code = "he";
        _host.Play(0.2f);
        scale.ScaleFontSize();
        Assert.Equal(Languages.Text("hello"), _label.Text);

        // The term changes and the size is fixed again before a frame has passed, so a text
        // remembered from hello would show up here.
        words.Term = "bye";
        scale.ScaleFontSize();
        _host.Play(0.2f);
        Assert.Equal(Languages.Text("bye"), _label.Text);
    }

    [Fact]
    public void Letters_ride_on_the_curve_and_lean_with_it()
    {
        _label.Text = "oooo";
        _sign.Add(new CurvedText { vertexCurve = Curve.Line((0, 0), (1, 1)), curveScale = _label.PreferredWidth / 4 });
        _host.Frame();

        foreach (var letter in _label.Letters)
        {
            Assert.Equal(45, letter.Angle, 0.1f);
            // Each letter is raised by as much as its foot is away from the left edge, a slope of
            // one, which is why all of them lean by 45 degrees.
            Assert.Equal(letter.Foot.X - _label.Letters[0].Cell.X, letter.Offset.Y - letter.Foot.Y, 0.01f);
        }
    }

    [Fact]
    public void A_title_waits_for_its_words_and_is_bent_again_when_it_is_shown_again()
    {
        _sign.Add(new CurvedText());
        var words = _sign.Add(new LocalizedLabel());
        _host.Play(0.1f);
        words.Term = "hello";
        _host.Frame();
        Assert.True(IsArched);

        _sign.Active = false;
        Languages.Code = "he";
        _sign.Active = true;
        // No frame has run since the sign was shown, so the new words must be bent within the
        // activation itself.
        Assert.True(IsArched);
        Assert.Equal(0, Garbage.Of(_host.Frame));
    }

    [Fact]
    public void An_owned_curve_bends_only_between_start_and_stop()
    {
        var curve = _sign.Add(new TextFixCurvedText { _textComponent = _label });
        curve.StartWarp();
        curve.StartWarp();
        // Starts are not counted: one stop ends two of them.
        curve.StopWarp();
        _label.Text = "Hello";
        _host.Play(0.1f);
        Assert.False(IsArched);

        curve.StartWarp();
        Assert.True(IsArched);
        var once = _label.Letters.ToArray();
        curve.StartWarp();
        // A repeated start must not bend letters that are bent already.
        Assert.Equal(once, _label.Letters.ToArray());
    }

    /// <summary>
    /// Hebrew letters run from right to left, so they are sorted by place before the outer two are
    /// compared. The pattern needs at least two letters; an empty label is not arched.
    /// </summary>
    private bool IsArched => _label.Letters.ToArray().OrderBy(letter => letter.Foot.X).ToArray() is [{ Angle: > 0 }, .., { Angle: < 0 }];
}
