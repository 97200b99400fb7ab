// Runs the narrator's model for english.py: one request a line in, one answer a line out.
// In:  the numbers of "origin", "scales", "input" and "least", parted by semicolons.
// Out: "sound", the samples, and the frames of each id (both as floats in base64).
#:package Microsoft.ML.OnnxRuntime
#:property PublishAot=false

using System.Globalization;
using System.Runtime.InteropServices;
using Microsoft.ML.OnnxRuntime;

using var model = new InferenceSession(args[0]);
using var options = new RunOptions();
Console.WriteLine("ready");

while (Console.ReadLine() is { } request)
{
    var parts = request.Split(';');
    var ids = Numbers<long>(parts[2]);

    using var origin = Vector(Numbers<long>(parts[0]));
    using var scales = Vector(Numbers<float>(parts[1]));
    using var input = OrtValue.CreateTensorValueFromMemory(ids, [1, ids.Length]);
    using var length = Vector([ids.LongLength]);
    using var least = Vector(Numbers<float>(parts[3]));
    using var results = model.Run(
        options,
        ["origin", "scales", "input", "input_lengths", "least"],
        [origin, scales, input, length, least],
        ["output", "/Ceil_output_0"]);

    Console.WriteLine($"sound {Encoded(results[0])} {Encoded(results[1])}");
}

static T[] Numbers<T>(string text) where T : IParsable<T> =>
    [.. text.Split(' ').Select(number => T.Parse(number, CultureInfo.InvariantCulture))];

static OrtValue Vector<T>(T[] values) where T : unmanaged => OrtValue.CreateTensorValueFromMemory(values, [values.Length]);

static string Encoded(OrtValue tensor) => Convert.ToBase64String(MemoryMarshal.AsBytes(tensor.GetTensorDataAsSpan<float>()));
