namespace Playhouse.Gameplay;

/// <summary>Converts a value before a block uses it, such as a pixel of the screen into a point of the world.</summary>
public interface IValueTransferer<out TResult, in TInput>
{
    TResult Transfer(TInput valueToTransfer);
}
