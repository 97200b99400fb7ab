namespace Playhouse.Books;

/// <summary>Sits on an object of the app that a book hosts, to be drawn in the order of the book.</summary>
public class TemplateObject : Component
{
    /// <param name="order">The lowest one that is taken. Whatever it uses, it counts down from there.</param>
    public virtual void SetRenderOrder(ref int order) { }
}
