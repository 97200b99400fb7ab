/*
 * Lets Gradient search color and alpha keys with one generic method.
 */
namespace Stage;

internal interface IGradientKey
{
    float Time { get; }
}
