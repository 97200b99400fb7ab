/*
 * Lets a caller read a time without knowing the type behind it.
 */
namespace Stage;

internal interface ITimed
{
    float Time { get; }
}
