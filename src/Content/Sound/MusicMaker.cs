namespace Content.Sound;

/// <summary>Makes the music. Nothing in it sounds as high as half of its rate.</summary>
public sealed class MusicMaker() : ScoreMaker("music", 24000)
{
    protected override string Extension => "music";
    protected override byte[] Pack(Clip clip) => PackedMusic.Write(clip);
}
