namespace Bookmaker;

/// <summary>Becomes a number, or several, when everything in the book has its own.</summary>
internal sealed class Reference(Func<Page, object> resolve)
{
    /// <param name="from">The page whose cue or thing refers to something.</param>
    public object Resolve(Page from) => resolve(from);

    /// <summary>The node that cues move.</summary>
    public static Reference ToPlace(Thing thing) => new(from => OnSamePage(thing, from).PlaceId);

    public static Reference ToPlaces(Things things) => new(from => things.Select(thing => OnSamePage(thing, from).PlaceId).ToArray());

    /// <summary>The node that shows something, or plays a sound.</summary>
    public static Reference ToShown(Thing thing) => new(from => OnSamePage(thing, from).ShownId);

    public static Reference ToAllShown(Things things) => new(from => things.Select(thing => OnSamePage(thing, from).ShownId).ToArray());

    /// <summary>The node that holds all others of a thing.</summary>
    public static Reference ToWhole(Thing thing) => new(from => OnSamePage(thing, from).Outer.LastOrDefault()?.Id ?? thing.PlaceId);

    /// <summary>The node that holds what stands in a thing.</summary>
    public static Reference ToBody(Thing thing) => new(from => OnSamePage(thing, from).BodyId);

    /// <summary>The nodes that can be touched, and that move by themselves.</summary>
    public static Reference ToBodies(Things things) => new(from => things.Select(thing => OnSamePage(thing, from).BodyId).ToArray());

    /// <summary>The nodes that feel fingers. Of what is printed, buttons and zones do.</summary>
    public static Reference ToTouched(Things things) => new(from => things.Select(thing =>
        (from.IsPrinted && thing.Page == from && thing.IsFeltOnPaper ? thing : OnSamePage(thing, from)).BodyId).ToArray());

    public static Reference To(Cue cue) => new(from => OnSamePage(cue, from).Id);

    public static Reference ToAll(IEnumerable<Cue> cues) => new(from => cues.Select(cue => OnSamePage(cue, from).Id).ToArray());

    public static Reference To(Type page) => new(from => from.Book.IdOf(from, page));

    /// <summary>A page to which a button turns.</summary>
    public static Reference ToTurned(Type page) => new(from => !page.IsSubclassOf(typeof(PopupPage)) ? from.Book.IdOf(from, page)
        : throw from.Fault($"no button turns to {page.Name}, which opens over a page: " +
            $"let it do Does.Nothing, and add Tap(button).With(Open<{page.Name}>())"));

    private static Thing OnSamePage(Thing thing, Page from)
    {
        if (thing.Page != from)
            throw from.Fault(
                $"\"{thing.Name}\" stands on the page \"{thing.Page.Name}\", which no cue of this one reaches: put it here too");
        return !from.IsOnPaper(thing) ? thing
            : throw from.Fault($"\"{thing.Name}\" is printed on the paper, where nothing moves: only buttons can be touched there");
    }

    private static Cue OnSamePage(Cue cue, Page from) => cue.Page == from ? cue : throw from.Fault(
        $"\"{cue.Kind}\" belongs to the page \"{cue.Page.Name}\", which no cue of this one reaches");
}
