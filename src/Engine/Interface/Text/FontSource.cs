namespace Arena.Engine.Interface.Text;

/// <summary>Where a font's file is read from. One without an asset only stands in for letters that the others lack.</summary>
public sealed record FontSource(FontAsset? Font, Func<Stream> Open);
