using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Gui;

public sealed class GrammarTests
{
    private readonly Grammar _grammar = new(new ContentFolder(Folders.Content));

    [Theory]
    [InlineData("0", "turns", "ходов")]
    [InlineData("1", "turn", "ход")]
    [InlineData("2", "turns", "хода")]
    [InlineData("5", "turns", "ходов")]
    [InlineData("11", "turns", "ходов")]
    [InlineData("14", "turns", "ходов")]
    [InlineData("21", "turns", "ход")]
    [InlineData("104", "turns", "хода")]
    [InlineData("112", "turns", "ходов")]
    [InlineData("1,001", "turns", "ход")]
    public void A_noun_agrees_with_the_number_before_it(string number, string english, string russian)
    {
        Assert.Equal($"{number} {english}", _grammar.Apply($"{number} <turn|turns>"));
        Assert.Equal($"<color=#ffd83c>{number}</color> {russian}", _grammar.Apply($"<color=#ffd83c>{number}</color> <ход|хода|ходов>"));
    }

    [Theory]
    [InlineData("Союзник, Польша, <напал|напала|напали>", "Союзник, Польша, напала")]
    [InlineData("Советский Союз <напал|напала|напали> на <as=acc>Литва</as>", "Советский Союз напал на Литву")]
    [InlineData("Нидерланды <ждёт|ждёт|ждут> 2 <ход|хода|ходов>", "Нидерланды ждут 2 хода")]
    [InlineData("<as=The>We</as> <gains|gain> 5, it costs <as=the>We</as> 1", "We gain 5, it costs us 1")]
    [InlineData("У <as=gen>Мы</as> доход выше", "У нас доход выше")]
    [InlineData("с <list=и><as=ins>Иран, <s>Ирак</s>, Турция</as></list>", "с Ираном, <s>Ираком</s> и Турцией")]
    [InlineData("<list=or><as=the>France, Soviet Union</as></list>", "France or the Soviet Union")]
    [InlineData("<list=and>Paris</list>, then Berlin", "Paris, then Berlin")]
    [InlineData("Союз с <color=#f2b75f><as=ins>Швеция</as></color>, с <list=и><as=ins>Словакия, Румыния</as></list>",
        "Союз со <color=#f2b75f>Швецией</color>, со Словакией и Румынией")]
    [InlineData("Мир с <as=ins>Советский Союз</as>, с <as=ins>Саудовская Аравия</as>", "Мир с Советским Союзом, с Саудовской Аравией")]
    [InlineData("Вишистская Франция и Вишистская Франция заключили союз.", "Вишистская Франция и вишистская Франция заключили союз.")]
    [InlineData("Война. Вишистская Франция, Партизаны", "Война. Вишистская Франция, партизаны")]
    [InlineData("Через 5 <ход|хода|ходов>: У <as=gen>Мы</as> доход выше", "Через 5 ходов: у нас доход выше")]
    [InlineData("In 2 <turn|turns>: <as=The>We</as> <gains|gain> 5. In 1 <turn|turns>: <as=The>Germany</as> <gains|gain> 5",
        "In 2 turns: we gain 5. In 1 turn: Germany gains 5")]
    public void Names_take_their_place_in_the_sentence(string written, string shown) => Assert.Equal(shown, _grammar.Apply(written));
}
