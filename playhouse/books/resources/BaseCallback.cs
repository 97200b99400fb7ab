namespace Playhouse.Books;

/// <summary>Somebody who waits for a resource.</summary>
public abstract class BaseCallback
{
    internal int scope;
}
