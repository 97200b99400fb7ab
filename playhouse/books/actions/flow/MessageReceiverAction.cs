namespace Playhouse.Books;

/// <summary>Lets whoever opened the book set something off by name: <see cref="Player.CallMethod"/>.</summary>
public sealed class MessageReceiverAction : BaseAction
{
    internal string? method;
    internal bool active;

    internal string? Method => method;

    internal bool Active => active;

    protected override void ReadSettings(Table data)
    {
        method = data["method"] as string;
    }

    public override void Start()
    {
        base.Start();
        Log.Warn($"Action with method {method} set active!");
        active = true;
    }

    public override void Stop()
    {
        base.Stop();
        Log.Warn($"Action with method {method} set disabled! Stop");
        active = false;
    }

    public override void ResetAction()
    {
        base.ResetAction();
        active = false;
        Log.Warn($"Action with method {method} set disable Resetd!");
    }

    public void Run() => InvokeRelations("Complete");
}
