using Arena.Content.Progress;
using static Arena.Content.Progress.Skills.CometSkills;
using static Arena.Content.Progress.Skills.JesterSkills;
using static Arena.Content.Progress.Skills.LynxSkills;
using static Arena.Content.Progress.Skills.TitanSkills;
using static Arena.Content.Progress.Skills.VanguardSkills;

namespace Arena.Content.Texts;

/// <summary>Heroes, their skills and the headers of what sells them.</summary>
public static class ProgressInEnglish
{
    public static readonly PhraseList Phrases = new()
    {
        { Heroes.Lynx, "Lynx" },
        { ZipKick, "Zip Kick", "Shoot a line, follow it, arrive boots first." },
        { FourPaws, "On All Fours", "A fourth blow joins your combo. Cats never stop at three." },
        { ReelIn, "Come Closer", "Reel an enemy in. Perfect for the shy ones." },
        { Pounce, "Pounce", "Leap at whoever thinks he stands far enough away." },
        { Claws, "Manicure", "Freshly sharpened: critical hits come more often." },
        { YoYo, "Human Yo-Yo", "Whirl an enemy around and let go. He was going to visit his friends anyway." },
        { Clothesline, "Clothesline", "Swing across the arena and take everybody down with the washing." },
        { CatAndMouse, "Cat and Mouse", "Now and then you slip out of a blow and answer it." },
        { Catastrophe, "Catastrophe", "Ultimate: blow after blow, no pause, no furniture left." },
        { Chandelier, "Chandelier", "An enemy on the line goes up to the ceiling. The way down is free." },
        { KneeToMeetYou, "Knee to Meet You", "Finisher: your knee introduces itself in person." },
        { ReturnToSender, "Return to Sender", "Finisher: pull him in, send him back. Postage paid." },
        { NineLives, "Nine Lives", "Below half health your power grows much faster." },

        { Heroes.Jester, "Jester" },
        { UpYouGo, "Up You Go", "Send an enemy into the air. Lovely view." },
        { JugglingAct, "Juggling Act", "Jump after him and keep him up there, blow by blow." },
        { BananaPeel, "Banana Peel", "Dodge towards an enemy and his legs leave without him." },
        { Encore, "Encore", "The crowd wants more: a fourth blow joins your combo." },
        { PartyPopper, "Party Popper", "Throw a surprise. It goes bang." },
        { LaughingGas, "Laughing Gas", "Fun from a bottle. Nobody laughs for long." },
        { Drumroll, "Drum Roll", "Whoever you send up knocks his neighbours off their feet." },
        { StandingOvation, "Standing Ovation", "Ultimate: the full programme. Nobody stays in his seat." },
        { Marionette, "Marionette", "Pull the strings and an enemy comes dancing." },
        { Punchline, "Punch Line", "Critical hits come more often. Timing is everything." },
        { CurtainCall, "Curtain Call", "Finisher: the whole act for an audience of one. Then darkness." },
        { LastLaugh, "Last Laugh", "Below half health your power grows much faster." },

        { Heroes.Vanguard, "Vanguard" },
        { NotToday, "Not Today", "Now and then your shield stops a blow all by itself." },
        { ByTheBook, "By the Book", "Page four: one more blow in your combo." },
        { PardonMe, "Pardon Me", "Charge behind the shield. Apologise later." },
        { DoorToDoor, "Door to Door", "A heavy blow with a shield the size of a door. Knock first." },
        { KneelPlease, "Kneel, Please", "Strike the ground. Everybody near you shows respect." },
        { CourtesyCall, "Courtesy Call", "Drop in on a distant enemy, armour and all." },
        { Riposte, "Riposte", "Whoever hits your shield gets an answer at once. Manners." },
        { LastStand, "Last Stand", "Ultimate: a whole battle line, performed by one." },
        { PlanB, "Plan B", "Every knight keeps a blunderbuss for days like this." },
        { Feast, "Victory Feast", "Some of your blows give back health." },
        { Accolade, "Accolade", "Finisher: a knighting he will never forget." },
        { Oath, "The Oath", "You hit harder, always. It was in the small print." },

        { Heroes.Titan, "Titan" },
        { GroundRules, "Ground Rules", "Slam the floor. Rule one: nobody stands." },
        { FourCourses, "Four Courses", "Your combo gets a dessert: a fourth blow." },
        { KnockKnock, "Knock Knock", "One enormous punch. Nobody asks who's there." },
        { RushHour, "Rush Hour", "Run. Everybody else should be elsewhere." },
        { HeavyHands, "Heavy Hands", "Every blow weighs more." },
        { Aftershock, "Aftershock", "Knock Knock now wakes the neighbours, too." },
        { LiftOutOfOrder, "Lift Out of Order", "Jump very high. Come down on somebody." },
        { ThickSkin, "Thick Skin", "Now and then a blow simply fails to impress you." },
        { DemolitionDay, "Demolition Day", "Ultimate: everything must go." },
        { HammerThrow, "Hammer Throw", "Swing an enemy on a chain and let go. Personal best." },
        { Paperwork, "Paperwork", "Finisher: fold, staple, file." },
        { ProteinShake, "Protein Shake", "Some of your blows give back health." },

        { Heroes.Comet, "Comet" },
        { SoftLanding, "Soft Landing", "Leap at a distant enemy. Soft for you, that is." },
        { SpeedingTicket, "Speeding Ticket", "Five blows in the time of three. Pay later." },
        { SparksFly, "Sparks Fly", "Throw sparks. They know the way." },
        { Afterburner, "Afterburner", "Long combos fill your power faster." },
        { HotPursuit, "Hot Pursuit", "Run through enemies instead of around them." },
        { HeatHaze, "Heat Haze", "Now and then a blow hits nothing but warm air." },
        { FlareForDrama, "Flare for Drama", "Draw a flare gun, fire, put it away. Style counts." },
        { Supernova, "Supernova", "Ultimate: blows at the speed of light. Nearly." },
        { Reentry, "Re-entry", "Go up, pick a spot, come down hot." },
        { ScatteredRockets, "Scattered Rockets", "The forecast says rockets. Umbrellas will not help." },
        { HotHands, "Hot Hands", "Every blow burns a little more." },
        { ShootingStar, "Shooting Star", "Finisher: make a wish. He won't have the time." },

        { "Offer.Vanguard", "Knight for hire" },
        { "Offer.Titan", "The big man wants in" },
        { "Offer.Comet", "Express delivery" },
    };
}
