#:package SkiaSharp
#:package SkiaSharp.NativeAssets.Linux.NoDependencies
#:package Svg.Skia
#:property PublishAot=false

// dotnet run tools/preview.cs -- OUT.png WIDTH [POSE] FILE.svg [FILE.svg ...]
// Draws one figure WIDTH pixels wide, or several on a contact sheet with cells of that width.
// POSE, as in mouth.open,lids.half,arm-left=60, shows other variants than the first and turns parts about their pivots.

using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

if (args.Length < 3 || !int.TryParse(args[1], out var cell))
{
    Console.Error.WriteLine("usage: dotnet run tools/preview.cs -- OUT.png WIDTH [part.variant,part=degrees,...] FILE.svg [FILE.svg ...]");
    return 2;
}

var posed = !args[2].EndsWith(".svg");
var pose = posed ? args[2].Split(',') : [];
var files = args[(posed ? 3 : 2)..];
if (Array.Find(files, file => !File.Exists(file)) is { } missing)
{
    Console.Error.WriteLine($"There is no file {missing}");
    return 1;
}
var figures = files.Select(Load).ToArray();
var columns = Math.Min(4, figures.Length);
var first = figures[0].CullRect;
var height = figures.Length == 1 ? (int)MathF.Ceiling(cell * first.Height / first.Width) : cell;

using var sheet = new SKBitmap(cell * columns, height * ((figures.Length + columns - 1) / columns));
using var canvas = new SKCanvas(sheet);
canvas.Clear(new SKColor(0xDD, 0xF1, 0xFB));
for (var i = 0; i < figures.Length; i++)
{
    var box = figures[i].CullRect;
    var scale = Math.Min(cell / box.Width, height / box.Height) * (figures.Length == 1 ? 1 : .9f);
    canvas.Save();
    canvas.Translate(i % columns * cell + (cell - box.Width * scale) / 2, i / columns * height + (height - box.Height * scale) / 2);
    canvas.Scale(scale);
    canvas.Translate(-box.Left, -box.Top);
    canvas.DrawPicture(figures[i]);
    canvas.Restore();
}

Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(args[0]))!);
using var output = File.Create(args[0]);
sheet.Encode(output, SKEncodedImageFormat.Png, 90);
return 0;

SKPicture Load(string file)
{
    var drawing = XDocument.Load(file);
    foreach (var turn in pose.Select(p => p.Split('=')).Where(p => p.Length == 2))
        foreach (var part in drawing.Descendants().Where(e => (string?)e.Attribute("id") == turn[0]))
            part.SetAttributeValue("transform", $"rotate({turn[1]} {(string?)part.Attribute("data-pivot") ?? "0 0"})");

    var variants = drawing.Descendants().Where(e => ((string?)e.Attribute("id"))?.Contains('.') == true);
    foreach (var place in variants.GroupBy(e => (e.Parent, ((string)e.Attribute("id")!).Split('.')[0])).ToList())
    {
        var shown = place.FirstOrDefault(e => pose.Contains((string)e.Attribute("id")!)) ?? place.First();
        foreach (var hidden in place.Where(e => e != shown))
            hidden.SetAttributeValue("display", "none");
    }

    var svg = new SKSvg();
    svg.FromSvg(drawing.ToString());
    return svg.Picture ?? throw new InvalidDataException($"{file} draws nothing");
}
