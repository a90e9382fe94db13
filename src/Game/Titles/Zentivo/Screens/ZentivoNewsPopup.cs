/*
 * Shows the raid and attack news as a card with a capped, scrolling list, or with one paragraph
 * when there is none. View reads the articles, moves the seen mark and passes them to List, which
 * gives the long list a way to make rows. Each Row builds its parts once in View and is filled in
 * Show, so nothing that depends on an article belongs in View.
 */
using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>What others did to the player's forest. Opening it marks everything as seen.</summary>
public sealed class ZentivoNewsPopup : Popup
{
    const float Width = 940, RowHeight = 150, MostHeight = 1080;

    protected override SceneObject View()
    {
        var news = RaidAttackManager.Instance?.Data.NewsArticles ?? [];
        // The first article's time becomes the mark, so the articles must come newest first for it
        // to cover the rest. With no news the old mark stays.
        if (news.Count > 0)
            RaidAttackManager.Instance!.Data.LastSeenNewsTimestamp = news[0].time;
        return Card(Width, Heading(Localization.Localize("news_upper", "NEWS")),
            news.Count > 0 ? List(news) : Paragraph(Localization.Localize("znv_no_news", "Nobody has been in your forest.")),
            Closer(Close));
    }

    static SceneObject List(List<NewsArticle> news)
    {
        var list = LongList<NewsArticle>.View(RowHeight, () => new Row());
        // The height follows the number of rows up to the cap: two articles give 2 * 168 + 18 =
        // 354, six give 1026, and from seven on it stays at 1080.
        list.Object.Size = new(Width - 2 * CardPadding, MathF.Min(MostHeight, news.Count * (RowHeight + 18) + 18));
        list.Items = news;
        return list.Object;
    }

    sealed class Row : ListRow<NewsArticle>
    {
        /// <summary>
        /// Member 0 and the axe only fill the places until Show sets the sprites of the article.
        /// </summary>
        readonly Image face = Avatars.Member(0, 108), kind = Icon("axe", 64);
        readonly Label message = Paragraph(size: 40, color: Palette.Ink), age = Paragraph(size: 34);

        protected override SceneObject View()
        {
            (message.IsRich, message.Align, age.Align) = (false, Align.Left, Align.Left);
            return new SceneObject("news") { Field(), face.Object.At(76, 0, Anchors.Left), kind.Object.At(112, -40, Anchors.Left), message.Object.Fill(160, 18, 30, 52), age.Object.Fill(160, 100, 30, 14) };
        }

        protected override void Show(NewsArticle article)
        {
            face.Sprite = Avatars.OfMember(article.sender.avatarId);
            kind.Sprite = Resources.Sprite("icons/" + article.Icon);
            (message.Text, age.Text) = (article.message, article.Age(DateTimeCheat.UtcNow));
        }
    }
}
