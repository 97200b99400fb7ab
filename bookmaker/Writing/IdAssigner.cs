namespace Bookmaker;

/// <summary>Gives each page, thing and cue of a book the number by which the finished book refers to it.</summary>
internal sealed class IdAssigner
{
    private int _last;

    public void Assign(IReadOnlyList<Page> pages)
    {
        // Pages first: the reader's place in the book is kept under their numbers.
        foreach (var page in pages)
            page.Id = ++_last;
        foreach (var page in pages)
        {
            page.CameraId = ++_last;
            if (page.Kind == PageKind.Page3D)
                page.SpaceId = ++_last;
            page.Things.ForEach(Assign);
            page.Cues.ForEach(Assign);
        }
    }

    private void Assign(Thing thing)
    {
        thing.PlaceId = ++_last;
        foreach (var joint in thing.Outer.Concat(thing.Inner))
            joint.Id = ++_last;
        thing.BodyId = thing.IsIdling ? ++_last : thing.Inner.LastOrDefault()?.Id ?? thing.PlaceId;
        thing.ShownId = thing.Feels != null && thing.Look != null ? ++_last : thing.BodyId;
        foreach (var child in thing.Children)
            Assign(child);
    }

    private void Assign(Cue cue)
    {
        cue.Id = ++_last;
        cue.Inner.ForEach(Assign);
    }
}
