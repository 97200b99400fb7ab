namespace Books;

internal abstract partial class StoryPage
{
    /// <summary>Two ways to read grow by turns, and a hand shows the first of them to a child who rests.</summary>
    protected void InviteToRead(Thing readToMe, Thing readMyself)
    {
        Every(8, Invite(readToMe), Wait(0.5f).Then(Invite(readMyself)));
        this.ShowTaps(readToMe);
    }

    /// <summary>On the last page, a button that begins the story anew stands where others have the arrow.</summary>
    /// <returns>How it beckons. Start that when the story is over.</returns>
    protected Wait InviteToReadAgain(Does begin) =>
        InviteToLeaveBy(Button("again", begin, at: (8.55f, -4.2f), active: "again-pressed", anchored: true).InLayer(11));

    /// <summary>A button that leads away from the page grows now and then, but not before the text has been read.</summary>
    protected Wait InviteToLeaveBy(Thing button)
    {
        var rest = Wait(7).Then(OneByOne().With(Invite(button)).Alone());
        return rest.Then(rest);
    }

    /// <summary>
    /// The title, and a flag for each language if there are several, one below the other. The chosen language shows at once.
    /// </summary>
    protected void PutTitle(string line, Spot at, float width, (float X, float Y) flags, int size = 70)
    {
        var languages = Book.Languages is [_, _, ..] several ? several : [];

        (Thing Place, Reading Title, Thing[] Flags) Put(string name, string? chosen)
        {
            var place = Place(name);
            var title = ReadAloud(line, at, width, size, language: chosen, inside: place);
            var buttons = languages.Select((language, i) =>
            {
                var (flag, drawings) = this.FlagOf(language, chosen);
                return PutByLanguage(flag, at: (flags.X, flags.Y - 1.7f * i), drawings, inside: place);
            });
            return (place, title, [.. buttons]);
        }

        var (now, _, first) = Put("Now", null);
        var choices = Array.ConvertAll(languages, language => Put("In " + language, language));
        foreach (var (i, choice) in choices.Index())
        {
            choice.Place.Hidden();
            Thing[] others = [now, .. choices.Where(other => other != choice).Select(other => other.Place)];
            Tap((Thing[])[first[i], .. choices.Select(other => other.Flags[i])], "button")
                .With(Speak(languages[i]), Hide(others, 0), Show(choice.Place, 0), choice.Title);
        }
    }
}
