namespace Books;

internal abstract partial class StoryPage
{
    private static readonly (string Code, string Flag)[] _languages = [("en", "english"), ("de", "german")];

    /// <summary>Two ways to read grow by turns, and a hand shows the first of them to a child who rests.</summary>
    protected void InviteToRead(Thing readToMe, Thing readMyself)
    {
        Every(8, Invite(readToMe), Wait(0.5f).Then(Invite(readMyself)));
        this.ShowTaps(readToMe);
    }

    /// <summary>On the last page, a button that begins the story anew stands where others have the arrow.</summary>
    /// <returns>How it beckons. Start that when the story is over.</returns>
    protected Wait InviteToReadAgain(Does begin)
    {
        var again = Button("again", begin, at: (8.55f, -4.2f), active: "again-pressed", anchored: true).InLayer(11);
        var rest = Wait(7).Then(Invite(again));
        return rest.Then(rest);
    }

    /// <summary>The title, and a flag for each language, one below the other. The chosen language shows at once.</summary>
    protected void PutTitle(string line, Spot at, float width, (float X, float Y) flags, int size = 70)
    {
        (Thing Place, Plain Title, Thing[] Flags) Put(string name, string? chosen)
        {
            var place = Place(name);
            var title = ReadAloud(line, at, width, size, language: chosen, inside: place);
            var buttons = _languages.Index().Select(flag =>
            {
                var drawings = Array.ConvertAll(_languages, book =>
                    (book.Code, flag.Item.Code == (chosen ?? book.Code) ? flag.Item.Flag + "-chosen" : flag.Item.Flag));
                return PutByLanguage(flag.Item.Flag, at: (flags.X, flags.Y - 1.7f * flag.Index), drawings, inside: place);
            });
            return (place, title, [.. buttons]);
        }

        var (now, _, first) = Put("Now", null);
        var choices = Array.ConvertAll(_languages, language => Put(language.Flag, language.Code));
        foreach (var (i, choice) in choices.Index())
        {
            choice.Place.Hidden();
            Thing[] others = [now, .. choices.Where(other => other != choice).Select(other => other.Place)];
            Tap((Thing[])[first[i], .. choices.Select(other => other.Flags[i])], "button")
                .With(Speak(_languages[i].Code), Hide(others, 0), Show(choice.Place, 0), choice.Title);
        }
    }
}
