namespace Bookmaker;

// What is heard. Sounds are looked for in the book's "sounds" and "tunes", then in content/shared.
public abstract partial class Page
{
    /// <summary>Reads the page's text aloud, and lights each word as it is spoken. The words stand on the paper below.</summary>
    protected internal Reading ReadAloud() => ReadAloud(Name)[0];

    /// <summary>
    /// Reads several lines of the story aloud, which stand one below the other, so that something can happen between them.
    /// </summary>
    protected internal Reading[] ReadAloud(params string[] lines)
    {
        Reading[] parts = [.. lines.Select((line, i) => Read(line, TextBox.OnPaper(this, i, lines.Length), "word", Paper()))];
        foreach (var (part, next) in parts.Zip(parts.Skip(1)))
            part.Then(next);
        return parts;
    }

    /// <summary>Reads another line of the story, set somewhere else: a title.</summary>
    /// <param name="size">Of the letters, in pixels.</param>
    /// <param name="language">As in "de", whatever the language of the book; by itself that one.</param>
    protected internal Reading ReadAloud(
        string text, Spot at, float width, float size, string color = "#5b4048", string? language = null, Thing? inside = null) =>
        Read(text, new TextBox(at.In(inside), width, size, Color.Parse(color), Lines: 5), "fill", inside, language);

    /// <summary>Plays a sound, as soft as other effects.</summary>
    /// <param name="pitch">2 is twice as fast, and an octave higher.</param>
    protected internal Sound Play(string sound, float volume = 1, float pitch = 1) => Sounding(sound, "SoundFX", volume, pitch);

    /// <summary>A tune that goes on when the page is turned, until a page asks for another.</summary>
    protected internal Sound Music(string tune, float volume = 1) =>
        // The player counts the volume of a global sound twice.
        Sounding(tune, "music", MathF.Sqrt(volume)).Forever().Set("global", true);

    /// <summary>A line of the story that is only spoken, in the language of the book.</summary>
    protected internal Sound Say(string line) => Spoken(line, "narration");

    /// <summary>As <see cref="Say"/>, but only for children who read by themselves: what the others have heard in the text.</summary>
    protected internal Sound Tip(string line) => Spoken(line, "tips");

    /// <summary>Fades a sound to another volume.</summary>
    protected internal Plain Volume(Sound sound, float to, float seconds) =>
        new Plain(this, "Volume", "Start", "Complete", "Stop").Set("action", Reference.To(sound)).Set("volume", to).Set("time", seconds);

    private Sound Spoken(string line, string tag) =>
        new Sound(this).Set("audio", Book.Voice(this, line, isForAction: true)).Set("tag", tag);

    private Reading Read(string line, TextBox box, string highlight, Thing? inside, string? language = null)
    {
        var text = new Thing(this, line + "-text", inside, box.Middle) { Look = new TextLook(Book.Set(this, line, box, language)) };
        text.Extras["audio"] = Book.Voice(this, line, isForAction: false, language);
        text.Extras["karaoke"] = Book.Times(this, line, language)
            .AddValue("highlight_color", (Color32)Color.Parse(IsNight ? "#ffd34e" : "#e2562a"));
        return new Reading(this).Set("object", Reference.ToShown(text))
            .Set("highlight_type", highlight).Set("tag", "narration");
    }

    private Sound Sounding(string sound, string tag, float volume, float pitch = 1)
    {
        var cue = new Sound(this).Set("tag", tag);
        if (volume == 1 && pitch == 1)
            return cue.Set("audio", Book.Sound(this, sound));

        // Only a thing's own sound has a volume and a pitch.
        var speaker = new Thing(this, sound, null, default);
        speaker.Extras["audio"] = Book.Sound(this, sound).AddValue("volume", volume).AddValue("pitch", pitch);
        return cue.Set("object", Reference.ToShown(speaker));
    }
}
