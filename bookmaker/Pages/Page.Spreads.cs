namespace Bookmaker;

// What is printed on the two open pages of a book that lies on a table: 1536 x 1152 pixels, with the spine in the middle.
public abstract partial class Page
{
    /// <summary>Its picture lies on the paper of the book.</summary>
    internal bool IsSpread => Kind is PageKind.ReadPage or PageKind.Contents or PageKind.Page3D;

    /// <summary>Everything on it is printed but its swarms, and only buttons and zones answer.</summary>
    internal bool IsPrinted => Kind is PageKind.ReadPage or PageKind.Contents;

    /// <summary>What is printed, from back to front.</summary>
    internal IEnumerable<Thing> Printed => Things.Where(thing => IsPrinted ? thing.Look is not ParticlesLook : IsOnPaper(thing));

    /// <summary>What has pictures of its own.</summary>
    internal IEnumerable<Thing> Standing => Things.Where(thing => IsPrinted ? thing.Look is ParticlesLook : !IsOnPaper(thing));

    /// <summary>
    /// Reads the page's text aloud, which is printed here, and lights each word as it is spoken. For read pages of a book that lies on a
    /// table.
    /// </summary>
    /// <param name="size">Of the letters, in pixels.</param>
    /// <param name="line">Of the story; by itself the one with the page's name.</param>
    protected internal Reading ReadAloud(Spot at, float width, float size = 46, string? color = null, string? line = null)
    {
        var ink = color is null ? TextBox.Ink(this) : Color.Parse(color);
        return Read(line ?? Name, new TextBox(at.OnPage, width, size, ink, Lines: 12), "word", null);
    }

    /// <summary>Whether the thing is only printed, so that there is nothing which a cue could reach.</summary>
    internal bool IsOnPaper(Thing thing)
    {
        while (thing.Parent != null)
            thing = thing.Parent;
        return IsPrinted ? !thing.HasVoice && thing.Look is not ParticlesLook
            : Kind == PageKind.Page3D && thing.Look is PictureLook { IsWhole: true };
    }
}
