/*
 * Makes a product from a template that the caller passes in.
 */
namespace Playhouse.Gameplay;

public interface IFactory<out TProduct, in TTemplate>
{
    TProduct Create(TTemplate template);
}
