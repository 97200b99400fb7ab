/*
 * Puts a bear that answers by contact on a shelf, plays a quiz of one task with it and compares
 * what the quiz tells with the expected words. One theory calls the bear's invoker directly, so
 * the order of touches is exact; the other drags a bear with a simulated finger through the
 * camera. Listen is called before the first frame, and the bears are used only after that frame.
 */
using Director;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class ContactQuizTests : IDisposable
{
    private readonly TestHost _host = new();
    /// <summary>
    /// Told results in their order. The test runner makes a new instance for each case, so the list
    /// starts empty.
    /// </summary>
    private readonly List<string> _heard = [];

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("5", "yes end")]
    [InlineData("4", "no")]
    [InlineData("4 5", "yes end")]
    [InlineData("5 -", "yes end")]
    [InlineData("-", "no")]
    [InlineData("", "no")]
    [InlineData("4 drop", "no no")]
    [InlineData("5 away", "no")]
    public void An_answer_counts_by_what_it_touched_last(string touched, string heard)
    {
        var shelf = _host.Root.Add("Shelf");
        var tasks = _host.Root.AddContactQuiz("Tasks", answers: shelf, new TaskDataCollection(
            new ContactTask(new VisualIdentifierData(new IdentifiersData(3, 5), new Template("Bear", MakeBear)))));
        Listen(tasks);
        _host.Frame();
        var bear = shelf.Child(0).Get<CollidedTaskActionInvoker>()!;

        // With "4 drop", the bear touches 4 and is dropped here for the first "no"; the drop after
        // the loop gives the second. An empty text yields no steps at all, so that last drop
        // happens without any touch.
        foreach (var step in touched.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (step == "drop")
                bear.DoAction();
            else if (step == "away")
                bear.ResetToDefault();
            else
                bear.CacheIdentifier(Place(step));
        }
        bear.DoAction();

        Assert.Equal(heard, string.Join(' ', _heard));
        Assert.Empty(_host.Errors);
    }

    [Theory]
    [InlineData(-5, "")]
    [InlineData(-0.2f, "no")]
    [InlineData(0.2f, "yes end")]
    [InlineData(4, "yes end")]
    public void A_carried_answer_counts_by_the_nearest_thing_under_it_however_quick_the_finger_is(float x, string heard)
    {
        var camera = _host.Root.Add("Camera").Add(new Camera());
        // The places are two units wide around -1 and 1, so they meet at 0. A bear 1.5 wide
        // overlaps both at -0.2 and at 0.2, and the nearer centre decides.
        foreach (var (number, at) in ((int, float)[])[(4, -1), (5, 1)])
        {
            _host.Root.Add($"Place {number}", at: (at, 0),
                new BoxCollider { Size = (2, 2) }, new ObjectIdentifier { _identifiersData = number });
        }
        // The part stands at 1 + 3 = 4 and has no identifier of its own, so a bear dropped there
        // must count for its parent, Place 5.
        _host.Root.Find("Place 5")!.Add("Part", at: (3, 0), new BoxCollider());
        var shelf = _host.Root.Add("Shelf", at: (7, 0));
        var bears = shelf.AddSpawner([5, 4], MakeCarriedBear, prepare: bear => bear.SetParent(shelf, Keep.Local));
        var tasks = _host.Root.AddContactQuiz("Tasks", bears.AsAnswers(perTask: 2), new TaskDataCollection(new ContactTask()));
        Listen(tasks);
        _host.Frame();

        // The other one lies under the finger's way, and is no place.
        _host.Root.Find("4(copy)")!.Transform.Position = (0.3f, 0);
        new Driver().Drag(camera.ToScreen((7, 0)), camera.ToScreen((x, 0)), seconds: 0.05f);
        Assert.Equal(heard, string.Join(' ', _heard));
        Assert.Empty(_host.Errors);

        static SceneObject MakeCarriedBear(int number)
        {
            var bear = new SceneObject("Bear", new BoxCollider { Size = (1.5f, 1.5f) }, new ObjectIdentifier { _identifiersData = number });
            bear.Draggable().AnswersByContact();
            return bear;
        }
    }

    private static SceneObject MakeBear() => new("Bear", new CollidedTaskActionInvoker());

    private void Listen(SingleTaskVisualizationHandler tasks)
    {
        tasks._taskHandler.ActionDone += _ => _heard.Add("yes");
        tasks._taskHandler.ActionFail += _ => _heard.Add("no");
        // With one task in the quiz, "end" directly follows the first "yes".
        tasks._taskQueueCompleted.Add(() => _heard.Add("end"));
    }

    private Collider Place(string number)
    {
        var place = _host.Root.Add("Place").Add(new BoxCollider());
        // A "-" is no number, so that place gets a collider without an identifier; "5 -" expects
        // that touching it leaves 5 as the answer.
        if (int.TryParse(number, out var identifier))
            place.SceneObject.Add(new ObjectIdentifier { _identifiersData = identifier });
        return place;
    }
}
