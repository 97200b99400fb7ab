using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class ContactQuizTests : IDisposable
{
    private readonly TestHost _host = new();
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
        tasks._taskHandler.ActionDone += _ => _heard.Add("yes");
        tasks._taskHandler.ActionFail += _ => _heard.Add("no");
        tasks._taskQueueCompleted.Add(() => _heard.Add("end"));
        _host.Frame();
        var bear = shelf.Child(0).Get<CollidedTaskActionInvoker>()!;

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

    private static SceneObject MakeBear() => new("Bear", new CollidedTaskActionInvoker());

    private Collider Place(string number)
    {
        var place = _host.Root.Add("Place").Add(new BoxCollider());
        if (int.TryParse(number, out var identifier))
            place.SceneObject.Add(new ObjectIdentifier { _identifiersData = identifier });
        return place;
    }
}
