using System.Globalization;
using Playhouse.Services;
using Stage;

namespace Director;

/// <summary>Plays steps written as text, such as "tap Bear" or "drag 300 200 Shelf finger 2".</summary>
public sealed class Script(Show show)
{
    public const string Help = """
        tap PLACE            press and let go
        press PLACE          keep pressed
        move PLACE           to there in 0.2 s, pressed or not
        release              let go
        drag PLACE PLACE     from the first to the second in 0.4 s
        drum SECONDS TAPS PLACE...
                             tap these places in turn, so many times a second
        wheel PLACE NOTCHES  turn the mouse wheel there; up is positive
        back                 the back key
        type TEXT            into the field that was tapped; keys stand in braces, as in "type Ann{tab}secret{enter}"
        run ACTION           what a scene offers to developers, such as "run MaximizeElements"
        turn ISLAND          turn the menu's wheel until this island is in front
        enter ISLAND         from the menu: turn the wheel to it, tap it, and wait for its scene
        home                 by the corner button, until the menu is there
        page NUMBER          of the book that is open; page 0 is the first after the title
        storm COUNT          that many inputs of several small children at once
        follower SECONDS     a child does what the hand shows, and tells what that is
        tapper SECONDS       a child only taps, on what the hand shows and near it
        fumbler SECONDS      a child does what leads nowhere: it presses the hero; with a 2 behind it drags where nothing is, and with
                             a 3 it takes things to where the hand points; then 4 is like 1, and so on
                             all three may have a number behind, for other luck, and then "FILE.png COUNT" for a film
        wait SECONDS
        shot FILE.png        the picture as it is now, 1920 x 1080
        film FILE.png SECONDS COUNT
                             that many small pictures of what happens from now on, on one sheet
        record FILE.wav      what is heard from now on, until the next "record" or the end
        flashes FILE.png     from now on, fails when the picture flashes more than three times a second, and shows that second

        A PLACE is a point, as in "tap 960 540" (from the lower left), or an object's name, as in "tap Bear".
        "finger 2" behind a step plays another finger than the mouse.
        """;

    public void Play(string step)
    {
        var words = new Queue<string>(step.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        if (!words.TryDequeue(out var verb) || verb.StartsWith('#'))
            return;
        try
        {
            Play(verb, words);
            if (words.TryPeek(out var rest))
                throw new FormatException($"\"{rest}\" is left over");
        }
        catch (Exception error) when (error is FormatException or InvalidOperationException)
        {
            throw new ArgumentException($"\"{step}\": {error.Message}", error);
        }
    }

    private void Play(string verb, Queue<string> words)
    {
        switch (verb)
        {
            case "tap": show.Tap(Place(words), Finger(words)); break;
            case "press": show.Press(Place(words), Finger(words)); break;
            case "move": show.Move(Place(words), Finger(words)); break;
            case "release": show.Release(Finger(words)); break;
            case "drag": show.Drag(Place(words), Place(words), Finger(words), seconds: 0.4f); break;
            case "drum": show.Drum(Number(Next(words)), Number(Next(words)), [.. Places(words)]); break;
            case "wheel": show.Wheel(Place(words), Number(Next(words))); break;
            case "turn": show.TurnWheelTo(Island(Next(words))); break;
            case "enter": show.Enter(Island(Next(words))); break;
            case "home": show.GoHome(); break;
            case "page": show.TurnTo((int)Number(Next(words))); break;
            case "back": show.Back(); break;
            case "type": show.Type(AllOf(words)); break;
            case "run": Run(Next(words)); break;
            case "storm": show.Storm((int)Number(Next(words))); break;
            case "follower": Watch(words, static (show, luck) => new Follower(show, luck) { Told = Console.WriteLine }); break;
            case "tapper": Watch(words, static (show, luck) => new Tapper(show, luck) { Told = Console.WriteLine }); break;
            case "fumbler": Watch(words, static (show, luck) => new Fumbler(show, luck) { Told = Console.WriteLine }); break;
            case "wait": show.Play(Number(Next(words))); break;
            case "shot": show.Shot(Next(words)); break;
            case "film": show.Film(Next(words), Number(Next(words)), (int)Number(Next(words))); break;
            case "record": show.Record(Next(words)); break;
            case "flashes": show.WatchFlashes(Next(words)); break;
            default: throw new FormatException($"there is no step \"{verb}\"; the steps are:\n{Help}");
        }
    }

    private void Watch(Queue<string> words, Func<Show, int, Child> make)
    {
        var seconds = Number(Next(words));
        var child = make(show, words.TryPeek(out var word) && int.TryParse(word, out _) ? (int)Number(Next(words)) : 1);
        if (words.Count == 0)
            child.Play(seconds);
        else
            show.Film(Next(words), seconds, (int)Number(Next(words)), part => child.Play(part));
        Console.WriteLine(child.Trouble == null ? "It is happy" : $"It is caught: {child.Trouble}");
    }

    private static void Run(string action)
    {
        if (!DeveloperOverlay.Run(action))
            throw new FormatException($"this scene offers no action \"{action}\"");
    }

    private static Place Place(Queue<string> words)
    {
        var first = Next(words);
        return float.TryParse(first, CultureInfo.InvariantCulture, out var x) ? (x, Number(Next(words))) : first;
    }

    private static IEnumerable<Place> Places(Queue<string> words)
    {
        do
            yield return Place(words);
        while (words.Count > 0);
    }

    private static GamesType Island(string name) =>
        Enum.TryParse<GamesType>(name, out var island) ? island : throw new FormatException($"there is no island \"{name}\"");

    private static int Finger(Queue<string> words)
    {
        if (!words.TryPeek(out var word) || word != "finger")
            return 0;
        words.Dequeue();
        return (int)Number(Next(words));
    }

    private static string Next(Queue<string> words) =>
        words.TryDequeue(out var word) ? word : throw new FormatException($"something is missing at its end; the steps are:\n{Help}");

    private static string AllOf(Queue<string> words)
    {
        var text = string.Join(' ', words);
        words.Clear();
        return text;
    }

    private static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
}
