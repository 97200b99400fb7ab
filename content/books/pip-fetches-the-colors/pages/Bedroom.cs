namespace Books.PipFetchesTheColors;

/// <summary>Grandma Seal's bedroom, by day and by night.</summary>
internal abstract class Bedroom : PolarPage
{
    /// <summary>
    /// What can be painted of the curtain. A score for each of them remembers its color: the place in <see cref="PolarPage.Colors"/>,
    /// from 1 on.
    /// </summary>
    internal static readonly string[] Areas = ["sky-1", "sky-2", "sky-3", "sky-4", "hill-left", "hill-right", "moon", "star"];

    /// <summary>The score of all strokes on the quilt. With a color behind it, the score of those in that color.</summary>
    internal const string Quilt = "quilt-";

    /// <summary>The middle of the window, of its curtain and of the rug before it.</summary>
    protected const float WindowX = -2.35f;

    /// <summary>A clock whose cuckoo is a herring, and a goldfish who has caught the cold too.</summary>
    protected void DirectWall()
    {
        var clock = Put("clock", at: (5.95f, 4.3f), scale: 0.72f);
        clock["pendulum"].Sway(16, 0.6f);
        var (door, herring) = (clock["door"], clock["herring"]);
        var call = OneByOne(Hide(door, 0.1f), Resize(herring, 1.7f, 0.25f).AndBack(), Wait(0.1f), Show(door, 0.1f));
        clock.Answers("herring-call", Together(call, Turn(clock["hand-long"], -360, 0.8f)));

        Put("shelf", at: (8.4f, 2));
        var bowl = Put("goldfish", at: (8.4f, 2.05f), scale: 0.66f);
        var fish = bowl["fish"].Float(0.05f, 1.3f);
        bowl["tail"].Sway(14, 0.4f);
        bowl.Answers("goldfish-choo",
            Together(Briefly(bowl["mouth.o"], bowl["mouth.smile"], 0.6f), MoveBy(fish, 0.15f, 0, 0.12f).AndBack()), Turn(fish, 360, 0.8f));
    }

    /// <summary>Its pillow lies at the right. Who sleeps in it is put next, and then the blanket.</summary>
    protected Thing PutBed() => Put("grandma-bed", at: (5.6f, -2.5f), scale: 0.95f);

    protected Thing PutBlanket(float x) => Put("blanket", at: (x, -1.4f), scale: 0.88f);

    /// <summary>Hangs down in front of the bed.</summary>
    protected Thing PutQuilt(string drawing) => Put(drawing, at: (5.25f, -0.78f), scale: 0.93f);
}
