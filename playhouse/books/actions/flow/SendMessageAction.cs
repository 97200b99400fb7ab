namespace Playhouse.Books;

/// <summary>
/// Calls its node, or else the player, by one of the names that <see cref="MessageReceivers"/> knows. A node that hosts an object of the
/// app passes the call on to that.
/// </summary>
public sealed class SendMessageAction : BaseAction
{
    internal string? method;
    internal string? argument;

    protected override void ReadSettings(Table data)
    {
        method = data["method"] as string;
        argument = data["argument"] as string;
    }

    public override void Start()
    {
        base.Start();
        if (Receiver is { } receiver)
            MessageReceivers.Send(receiver, method ?? "", argument ?? "");
        Complete();
    }

    private SceneObject? Receiver => targetNode.Alive() switch
    {
        null => player.SceneObject,
        { meshComponent: TemplateObjectComponent host } => host.Instance,
        var node => node.SceneObject,
    };
}
