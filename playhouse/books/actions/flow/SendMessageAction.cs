namespace Playhouse.Books;

/// <summary>Calls its node, or else the player, by one of the names that <see cref="Receivers"/> knows.</summary>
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
        Receivers.Send(targetNode.Alive()?.SceneObject ?? player.SceneObject, method ?? "", argument ?? "");
        Complete();
    }
}
