/*
 * Answers its entries just as BaseAction does, since it overrides nothing.
 */
namespace Playhouse.Books;

public sealed class MessageReceiverAction : BaseAction
{
    internal string? Method { get; }

    internal bool Active { get; }

    public void Run() => throw new NotImplementedException();
}
