using Playhouse.Games.Shapes;
using Playhouse.Shell;
using Playhouse.Tests.Shell;

namespace Playhouse.Tests.Games.Shapes;

/// <summary>The game's popups as they are drawn, over an empty scene, with a window that notes the links it is given.</summary>
internal sealed class PopupDesk : IDisposable
{
    private readonly ParentDesk _desk;

    /// <inheritdoc cref="ParentDesk(int, string, string?, string?)"/>
    public PopupDesk(int probeStatus = 0, string site = "", string mail = "hello@example.org")
    {
        _desk = new ParentDesk(probeStatus, site, mail: mail);
        SmallServer.Finish(_desk.Host, Content.Load("shapes/forms"));
        Languages.Load("shapes/shapes");
        var config = new Config();
        _desk.Host.Root.Add("Camera", new Camera());
        _desk.Host.Root.Add("Back", new PopupsContainer());
        IoC.AddInstance(Forms);
        IoC.AddInstance(config);
        IoC.AddInstance(Statistics);
        IoC.AddInstance(Rating = new RatingManager(Statistics, config));
    }

    public FormManager Forms { get; } = FormManager.GetInstance(new FormSettings { _items = [.. PopupTemplates.All] });

    public StatisticManager Statistics { get; } = new();

    public RatingManager Rating { get; }

    public List<string> Opened => _desk.Opened;

    public string Top => Forms.TopFormObject?.Name ?? "";

    public TForm Open<TForm>(string name) where TForm : Form
    {
        var form = Forms.Activate<TForm>(name)!;
        Rest();
        return form;
    }

    /// <summary>Of the form on top; then everything comes to rest.</summary>
    public void Click(string button)
    {
        Forms.TopFormObject!.Find(button)!.Get<Button>()!.Click();
        Rest();
    }

    /// <summary>Taps the right answer, or the first wrong one.</summary>
    public void Answer(bool rightly)
    {
        var answers = Enumerable.Range(1, 3).Select(i => Forms.TopFormObject!.Find($"Answer-{i}")!).ToArray();
        var sum = Forms.TopFormObject!.Find("Question")!.Get<Label>()!.Text.Split(' ');
        var right = $"{int.Parse(sum[0]) + int.Parse(sum[2])}";
        Click(Array.Find(answers, answer => answer.GetBelow<Label>()!.Text == right == rightly)!.Name);
    }

    public void Rest() => _desk.Host.Play(0.5f);

    /// <summary>After a wrong answer.</summary>
    public void WaitForGates()
    {
        while (GateLock.IsShut)
            _desk.Host.Play(1);
    }

    /// <inheritdoc cref="ParentDesk.Settle"/>
    public void Settle() => _desk.Settle();

    public void Dispose() => _desk.Dispose();
}
